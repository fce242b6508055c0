import { isRecord } from '@/core/isRecord';
import { getLayout } from '@/core/state';
import type { AppState } from '@/core/state/records';
import { resolveExpressionKey, sourceTypesOf } from './contentTypes';
import type { IpContentRecord, IpContentReply, IpDetailRecord, IpRecord, IpReply } from './records';

/** The switches by which the server shows and hides pages. */
export type Switches = Pick<AppState, 'chat_yinyin_visible' | 'zivra_game_visible'>;

const isHiddenChat = (name: string | undefined, { chat_yinyin_visible }: Switches) =>
  name === 'ChatYinyin' && !chat_yinyin_visible;

/** Whether an entry stands for a page of the app, and not for a story with its own. */
export const isNamedPage = ({ mode_type }: IpRecord) => mode_type === 1;

export const isListed = (ip: IpRecord, switches: Switches) =>
  !isNamedPage(ip) || !isHiddenChat(ip.screen_name, switches);

/**
 * Pages that only one layout has, though the server names them to both. A newer app, which is offered
 * for unknown pages, won't have them either.
 */
const pagesOfOne = {
  phone: [
    'Studio',
    'JingCafe',
    'ShenCafe',
    'Handcraft',
    'Appointment',
    'MyRoom',
    'MyPet',
    'MyWorldLegacy',
    'MyWorldShop',
    'Workhub',
    'WorkhubSearch',
    'MyCreation',
    'FiveElements',
    'Agent',
    'Scan',
    'BroadcastRoom',
    'Theatre',
    'ShopTopTabs',
  ],
  tablet: ['TodayNewest', 'Scores'],
};

export const isPageHere = (page = '') =>
  !pagesOfOne[getLayout() === 'phone' ? 'tablet' : 'phone'].includes(page);

export const isHere = (ip: IpRecord) => !isNamedPage(ip) || isPageHere(ip.screen_name);

/** The forms of a story that this device can show now. A reply needn't be grouped yet. */
export function getContentTypeKeys(
  { content_types, contents }: IpDetailRecord | IpReply,
  { zivra_game_visible }: Switches,
) {
  const isUngrouped = Array.isArray(contents) && contents.length > 0;
  const types = isUngrouped ? contents.map(({ content_type }) => content_type) : content_types;
  const keys = new Set(types.filter(Boolean).map(resolveExpressionKey));
  return [...keys].filter((key) => key !== 'game' || zivra_game_visible);
}

/** The contents of one form, also of a reply that isn't grouped yet. */
export function getTypeContents<Content extends IpContentReply>(
  { contents }: { contents: Content[] | Record<string, Content[]> },
  type: string,
): Content[] {
  const key = resolveExpressionKey(type);
  if (Array.isArray(contents)) {
    return contents.filter(({ content_type }) => resolveExpressionKey(content_type) === key);
  }
  return Object.hasOwn(contents, key) ? contents[key]! : [];
}

/** The page of the app that a mini program stands for; empty when this version can't know it. */
export function pageNameOf({ content_type, content_object, ...own }: IpContentReply) {
  if (content_type !== 'miniprogram') return '';
  const mode = own.mode_type ?? content_object?.mode_type;
  return (mode === 1 && (own.screen_name || content_object?.screen_name)) || '';
}

/** Whether this layout has what a content leads to. */
export const isContentHere = (content: IpContentReply) => isPageHere(pageNameOf(content));

export const isListedContent = (content: IpContentRecord, switches: Switches) =>
  !isHiddenChat(pageNameOf(content), switches);

/** Whether a content may be opened; games may also stand among the mini programs. */
export const isOpen = (content: IpContentRecord, switches: Switches) =>
  isListedContent(content, switches) &&
  (switches.zivra_game_visible ||
    (content.content_type !== 'game' && pageNameOf(content) !== 'GameHall'));

const coversIn = (value: unknown): unknown[] => {
  if (Array.isArray(value)) return value.flatMap(coversIn);
  return [isRecord(value) ? value.cover : value];
};

/** Cover pictures for a form: those of its contents, or else of the story itself. @public */
export function getContentTypePreviewCovers(ip: IpDetailRecord, type: string, limit = 2) {
  const { content_type_covers, type_covers, preview_covers } = ip as unknown as Record<
    string,
    unknown
  >;
  const others = content_type_covers ?? type_covers ?? preview_covers;
  const offered = [
    ...getTypeContents(ip, type).map(({ cover }) => cover),
    ...[resolveExpressionKey(type), ...sourceTypesOf(type)].flatMap((key) =>
      isRecord(others) && Object.hasOwn(others, key) ? coversIn(others[key]) : [],
    ),
  ];
  const covers = offered.filter((cover) => typeof cover === 'string' && cover !== '') as string[];
  return [...new Set(covers.length > 0 ? covers : ip.cover ? [ip.cover] : [])].slice(0, limit);
}

export { albumTitle as getAlbumTitle } from '@/shared/albums/albumTitle';

type SourceAlbum = NonNullable<IpDetailRecord['album']>;

export const getAlbumCover = ({ album_image_url, cover_image_url }: SourceAlbum) =>
  album_image_url || cover_image_url || null;

export const getIpCover = ({ cover, cover_for_pad }: IpRecord) => cover_for_pad || cover || null;
