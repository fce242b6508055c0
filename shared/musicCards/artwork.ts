import { bookFont } from '@/core/kit/bookFont';
import { textsFor } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { occasionFor, themeFor, type CardDraft } from './draft';
import { motifOf } from './motifs';
import { labels } from './texts';
import { fitCardMessage, PITCH, textUnits } from './wrap';

/** Width and height of a card in its own units. */
export const CARD = [720, 960] as const;

const entities: Readonly<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
};

/** Makes a text safe to stand in a drawing, which control signs and halves of an emoji would break. */
const escaped = (text: string) =>
  text.replace(/[\p{Cc}\p{Cs}]/gu, '').replace(/[&<>"]/g, (sign) => entities[sign]!);

interface Line {
  y: number;
  size: number;
  opacity?: number;
  spacing?: number;
  weight?: number;
}

const TITLE_LENGTH = 28;

function shortTitle(title: string) {
  const signs = [...title];
  return signs.length > TITLE_LENGTH ? `${signs.slice(0, TITLE_LENGTH).join('')}…` : title;
}

/** What a card shows: everything on it, or only what can be read on a small one. */
export function drawCard(
  draft: CardDraft,
  language: Language,
  trackTitle = '',
  isSmall = false,
): string {
  const theme = themeFor(draft.themeId);
  const { title, ...words } = textsFor(
    { ...labels, title: occasionFor(draft.occasionId).titles },
    language,
  );
  const message = fitCardMessage(draft.message);
  const height = message.lines.length * message.size * PITCH;
  const top = 460 + Math.max(0, (220 - height) / 2);

  const font = bookFont(language).fontFamily;
  const line = (text: string, { y, size, opacity = 1, spacing = 0, weight = 400 }: Line) =>
    `<text x="360" y="${y}" font-family="${font}" font-size="${size}" font-weight="${weight}" letter-spacing="${spacing}" text-anchor="middle" fill="${theme.ink}" fill-opacity="${opacity}">${escaped(text)}</text>`;

  const [to, from] = [draft.to.trim(), draft.from.trim()];
  const credit = trackTitle && `${words.credit} · ${shortTitle(trackTitle)}`;
  const subtitle = language === 'ENG' ? words.subtitle.toUpperCase() : words.subtitle;
  // The ornaments at the foot end beside the words, and give way to long ones altogether.
  const needed = Math.max(textUnits(credit), textUnits(subtitle)) * 17 + 36;
  const clear = needed > 460 ? 642 : needed;
  return [
    `<rect width="720" height="960" fill="${theme.background}"/>`,
    `<rect x="25" y="25" width="670" height="910" rx="3" fill="none" stroke="${theme.accent}" stroke-opacity="0.55"/>`,
    line('CORVALA · WITH LOVE', { y: 80, size: 17, spacing: 4 }),
    motifOf(theme),
    `<rect x="${360 - clear / 2}" y="765" width="${clear}" height="145" fill="${theme.background}"/>`,
    line(title, { y: 344, size: Math.min(48, 552 / Math.max(textUnits(title), 1)), weight: 500 }),
    `<path d="M338 374H382" stroke="${theme.accent}" stroke-width="2"/>`,
    to && line(`${words.to} ${to}`, { y: 416, size: 22, opacity: 0.85 }),
    ...(isSmall || !message.valid
      ? []
      : message.lines.map((text, index) =>
          line(text || ' ', { y: top + index * message.size * PITCH, size: message.size }),
        )),
    !isSmall && from && line(`${words.from} ${from}`, { y: 773, size: 22 }),
    credit && line(credit, { y: 852, size: 17, opacity: 0.85 }),
    line(subtitle, { y: 898, size: 15, opacity: 0.85, spacing: 2 }),
  ]
    .filter(Boolean)
    .join('');
}
