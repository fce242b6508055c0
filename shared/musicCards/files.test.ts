import { beforeEach, expect, test, vi } from 'vitest';
import { cardExporter, type VideoRequest } from '@/core/device/cardExporter';
import { files } from '@/core/device/files';
import {
  audioPathFor,
  cleanupMusicCardCache,
  exportCardVideo,
  prepareCardAudio,
  shareCardFile,
} from './files';
import type { CardTrack } from './tracks';

vi.mock('@/core/device/cardExporter', () => ({
  cardExporter: {
    canExport: async () => true,
    canShare: async () => true,
    exportVideo: vi.fn(),
    shareFile: vi.fn(),
  },
}));

const folder = `${files.cache}/MusicCards`;
const song: CardTrack = {
  id: '7',
  title: '慢船',
  artist: '',
  url: 'https://a.b/7.mp3',
  duration: 9,
};
const png = 'iVBORw0KGgoAAAAN';
const images = async () =>
  (await files.list(folder)).map(({ name }) => name).filter((name) => name.endsWith('.png'));

const answers = vi.fn();
beforeEach(() => {
  answers.mockReset().mockImplementation(async () => new Response('♪'.repeat(200)));
  vi.stubGlobal('fetch', answers);
});

test('a film is made of the card and its song, which is asked for once', async () => {
  const film = `${folder}/NativeExports/card-1.mp4`;
  vi.mocked(cardExporter.exportVideo).mockImplementation(async (request: VideoRequest) => {
    expect(await files.readBase64(request.imagePath)).toBe(png);
    expect(await files.exists(request.audioPath)).toBe(true);
    expect(request).toMatchObject({ duration: 30, startTime: 8 });
    await files.writeText(film, 'film');
    return film;
  });
  const own = { ...song, id: '8' };
  const part = { duration: 30, startTime: 8 };
  const [heard, made] = await Promise.all([prepareCardAudio(own), exportCardVideo(png, own, part)]);
  expect(made).toBe(film);
  expect(await files.exists(heard)).toBe(true);
  expect(answers).toHaveBeenCalledOnce();
  expect(await images()).toEqual([]);
  await expect(shareCardFile(made, 'image/png')).rejects.toMatchObject({ problem: 'export' });
  await shareCardFile(made, 'video/mp4');
  expect(cardExporter.shareFile).toHaveBeenCalledWith(film, 'video/mp4');
});

test('old films go after a week, also when one has been made since', async () => {
  const day = 24 * 3600 * 1000;
  const start = Date.now();
  vi.useFakeTimers({ toFake: ['Date'], now: start });
  const [old, film] = ['old', 'new'].map((name) => `${folder}/NativeExports/card-${name}.mp4`);
  await files.writeText(old!, 'film');
  vi.mocked(cardExporter.exportVideo).mockImplementation(async () => {
    await files.writeText(film!, 'film');
    return film;
  });
  vi.setSystemTime(start + 6 * day);
  await exportCardVideo(png, song);
  vi.setSystemTime(start + 8 * day);
  await cleanupMusicCardCache();
  vi.useRealTimers();
  expect([await files.exists(old!), await files.exists(film!)]).toEqual([false, true]);
});

test.each([`/elsewhere/a.mp4`, `${folder}/../a.mp4`, `${folder}/missing.mp4`, undefined])(
  'a film at %s is none of ours, and leaves no picture behind',
  async (path) => {
    vi.mocked(cardExporter.exportVideo).mockResolvedValue(path);
    await expect(exportCardVideo(png, song)).rejects.toMatchObject({ problem: 'export' });
    expect(await images()).toEqual([]);
  },
);

test.each([
  { duration: 0.5 },
  { duration: 31 },
  { duration: NaN },
  { startTime: -1 },
  { startTime: song.duration },
])('no film has %j of a song of nine seconds', async (part) => {
  await expect(exportCardVideo(png, song, part)).rejects.toMatchObject({ problem: 'duration' });
});

test('a song that no film can be made of is asked for anew', async () => {
  vi.mocked(cardExporter.exportVideo).mockRejectedValue(new Error('no music'));
  await expect(exportCardVideo(png, song)).rejects.toThrow('no music');
  expect([await files.exists(audioPathFor(song)), await images()]).toEqual([false, []]);
});

test.each([
  ['refuses it', () => new Response('', { status: 404 })],
  ['sends too little', () => new Response('♪')],
])('no film is made when the server %s', async (id, reply) => {
  answers.mockImplementation(async () => reply());
  const other = { ...song, id };
  await expect(exportCardVideo(png, other)).rejects.toMatchObject({ problem: 'network' });
  // What came is forgotten, so that the next press asks again.
  answers.mockImplementation(async () => new Response('♪'.repeat(200)));
  await prepareCardAudio(other);
});
