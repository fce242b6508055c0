import { info } from '@/core/device/info';
import { player } from '@/core/device/player';
import { settings } from '@/core/device/settings';
import { dispatch, getState } from '@/core/state';
import { setShareModal } from '@/core/state/actions';
import { audioCard } from './audio';
import { handOver, type Channel } from './channels';
import { downloadPath, type ContentKind } from './kinds';
import { buildLink, shareCard, type Sharer } from './links';

/** What a share menu acts on. */
export interface ShareTarget {
  /** Called when a channel was chosen, after the menu has closed; only for signed-in listeners. */
  share: (channel: Channel) => void;
  /** The link to copy; undefined when there is none. */
  link: () => string | undefined;
}

function getSharer(): Sharer {
  const { current_language, my_profile } = getState();
  return {
    site: settings.mobileSite,
    system: info.os,
    language: current_language || 'CHS',
    profileId: my_profile.id,
    time: Date.now(),
  };
}

/** The target that a loaded record makes. */
export const contentTarget = (
  kind: ContentKind,
  record: object | undefined,
): ShareTarget | undefined =>
  record && {
    share: (channel) => handOver(channel, shareCard(kind, record, getSharer())),
    link: () => buildLink(kind, record, 'copied', getSharer()),
  };

const getActiveEntry = () => getState().playlist[player.getActiveIndex() ?? -1];

/** Shares the track that plays at the moment of the press. */
export const trackTarget: ShareTarget = {
  share(channel) {
    const entry = getActiveEntry();
    if (!entry) return;
    const { music_title: title, album, artwork } = getState();
    const shown = { title, album, artwork, seconds: player.getProgress().duration };
    handOver(channel, audioCard(entry, shown, getSharer()));
  },
  link() {
    const entry = getActiveEntry();
    return entry && buildLink('audio', entry, 'copied', getSharer());
  },
};

export const downloadLink = () => settings.mobileSite + downloadPath;

/** The link that a tablet shows as a code, for a phone to scan. */
const codeLink = (kind: ContentKind, record: object) =>
  buildLink(kind, record, 'code', getSharer());

/** Shows the code of a content over the whole tablet. */
export const showCode = (kind: ContentKind, record: object) =>
  dispatch(setShareModal(true, codeLink(kind, record)));

/** The link to the track that is playing; undefined when there is none. */
export function trackCodeLink() {
  const entry = getActiveEntry();
  return entry && codeLink('audio', entry);
}
