import { operator, type Operator } from '@/core/device/settings/operator';
import type { Language, Layout } from '@/core/state/records';
import { chs } from './chs';
import { cht } from './cht';
import { eng } from './eng';

/** The policy in one language. Sections start with their heading and are numbered when put together. */
export interface PolicyText {
  title: string;
  /** The labels of the operator's particulars. */
  developer: Record<keyof Operator, string>;
  /** Stands in for the operator's name when a build sets none. */
  unnamed: string;
  released: string;
  effective: string;
  dates: Record<Layout, string>;
  preamble: string;
  sections: string[];
  /** A section on games for tablets, placed before the last two. */
  games: string;
}

const policies: Record<Language, PolicyText> = { CHS: chs, CHT: cht, ENG: eng };

/**
 * The gap between a section's number and its heading. Chinese has one only in the first sections,
 * and none on tablets.
 */
function gapAfter(number: number, language: Language, layout: Layout) {
  if (language === 'ENG') return ' ';
  return number <= 4 && (language === 'CHT' || layout === 'phone') ? ' ' : '';
}

/** The whole policy without its title. A line that starts with "# " is bold. */
export function privacyPolicy(language: Language, layout: Layout): string {
  const text = policies[language];
  const particulars = (Object.keys(text.developer) as (keyof Operator)[]).map(
    (key) => text.developer[key] + (operator[key] || text.unnamed),
  );
  const date = text.dates[layout];
  const sections =
    layout === 'tablet'
      ? [...text.sections.slice(0, -2), text.games, ...text.sections.slice(-2)]
      : text.sections;
  return [
    particulars.join('\n'),
    `${text.released}${date}\n${text.effective}${date}`,
    text.preamble,
    ...sections.map((section, index) => {
      const number = index + 1;
      return `# ${number}.${gapAfter(number, language, layout)}${section}`;
    }),
  ].join('\n\n');
}

/** The policy as a page shows it that has no other title for it. */
export const titledPolicy = (language: Language, layout: Layout) =>
  `# ${policies[language].title}\n\n${privacyPolicy(language, layout)}`;
