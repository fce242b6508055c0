import type { StreamLanguage } from '.';

/** Bits per second, width and height. */
const clarities = {
  '480p': [220_000, 854, 480],
  '720p': [400_000, 1280, 720],
  '1080p': [700_000, 1920, 1080],
} as const;

type Clarity = keyof typeof clarities;
const isClarity = (name: string): name is Clarity => Object.hasOwn(clarities, name);

const lines = (...written: string[]) =>
  `${['#EXTM3U', '#EXT-X-VERSION:7', ...written].join('\n')}\n`;

function describe(clarity: Clarity, isTall: boolean, more = '') {
  const [bits, long, short] = clarities[clarity];
  const size = isTall ? `${short}x${long}` : `${long}x${short}`;
  return `#EXT-X-STREAM-INF:BANDWIDTH=${bits},RESOLUTION=${size}${more}`;
}

const master = (isTall: boolean) =>
  lines(
    ...Object.keys(clarities).flatMap((name) => [
      describe(name as Clarity, isTall),
      `${name}.m3u8`,
    ]),
  );

/** The entries of one clarity, with its sounds. */
function clarity(name: Clarity, isTall: boolean, language: StreamLanguage) {
  const sounds = ['original', 'mixed'].map((sound, index) => {
    const isFirst = index === 0 ? 'YES' : 'NO';
    return (
      `#EXT-X-MEDIA:TYPE=AUDIO,GROUP-ID="sound",NAME="${sound}",LANGUAGE="${language}",` +
      `DEFAULT=${isFirst},AUTOSELECT=${isFirst},URI="sound-${sound}.m3u8"`
    );
  });
  const codecs = ',CODECS="avc1.64002a,mp4a.40.2",AUDIO="sound"';
  return lines(...sounds, describe(name, isTall, codecs), `picture-${name}.m3u8`);
}

/** Repeats the playlist of a short film until the given time is filled. */
function goRound(playlist: string, seconds: number): string {
  const written = playlist.split('\n');
  const file = (line: string) => line.replace(/(^|URI=")(?=[\w-]+\.m4s)/, '$1../../../');
  const map = file(written.find((line) => line.startsWith('#EXT-X-MAP')) ?? '');
  const parts = written.flatMap((line, index) => {
    const length = line.startsWith('#EXTINF') ? parseFloat(line.slice(8)) : 0;
    // Sounds end with a crumb, by which they would fall behind the picture with every round.
    return length < 1
      ? []
      : [{ length, text: [line, written[index + 1]!, file(written[index + 2]!)] }];
  });
  const list: string[] = [];
  for (let time = 0, index = 0; parts.length > 0 && time < seconds - 0.5; index += 1) {
    const part = parts[index % parts.length]!;
    if (index > 0 && index % parts.length === 0) list.push('#EXT-X-DISCONTINUITY', map);
    list.push(...part.text);
    time += part.length;
  }
  const head = ['#EXT-X-TARGETDURATION:5', '#EXT-X-PLAYLIST-TYPE:VOD', map];
  return lines(...head, ...list, '#EXT-X-ENDLIST');
}

interface Asked {
  name: string;
  seconds: number;
  language: StreamLanguage;
  isTall: boolean;
  /** Reads the playlist of one of the film's files. */
  read: (file: string) => string;
}

/** Any of a stream's playlists by its name, undefined if there is none. */
export function playlistFor({ name, seconds, language, isTall, read }: Asked): string | undefined {
  if (name === 'master') return master(isTall);
  if (isClarity(name)) return clarity(name, isTall, language);
  const [, kind, of = ''] = /^(picture|sound)-(\w+)$/.exec(name) ?? [];
  if (kind === 'picture' && isClarity(of)) return goRound(read(of), seconds);
  const isSound = kind === 'sound' && (of === 'original' || of === 'mixed');
  return isSound ? goRound(read(`${language}-${of}`), seconds) : undefined;
}
