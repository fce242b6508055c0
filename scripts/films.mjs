/*
 * Makes the stand-in server's films anew: `node scripts/films.mjs`, or with names of films. They
 * move the server's own drawings to its own music. Needs Chromium and ffmpeg; the films are kept in
 * the repository, so only who changes them runs this.
 */
import { spawn } from 'node:child_process';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { findChromium } from './chromium.mjs';
import { fail, root, run } from './run.mjs';
import { loadTypeScript } from './typescript.mjs';

const { films, filmSeconds } = loadTypeScript('server/videos/films.ts');
const { drawPicture } = loadTypeScript('server/pictures/index.ts');
const { openAudio } = loadTypeScript('server/sound/index.ts');
const { seededRandom } = loadTypeScript('server/random.ts');

const folder = join(root, 'server/videos/files');
const framesPerSecond = 20;

async function ffmpeg(...args) {
  const options = { quiet: true };
  const { ok, output } = await run('ffmpeg', ['-y', '-loglevel', 'error', ...args], options);
  if (!ok) fail(`ffmpeg failed: ${output}`);
}

const finished = (child) =>
  new Promise((resolve, reject) => {
    child.on('error', reject);
    child.on('close', (code) => (code === 0 ? resolve() : reject(Error(`ffmpeg: ${code}`))));
  });

/** Draws all frames into one file without loss, from which the qualities are made. */
async function drawFrames(browser, name, { about, isTall, weather, hasQualities }, file) {
  const [short, long] = hasQualities ? [1080, 1920] : [720, 1280];
  const size = isTall ? { width: short, height: long } : { width: long, height: short };
  const random = seededRandom(name);
  const bits = Array.from({ length: weather === 'snow' ? 90 : 34 }, () => ({
    x: random.next(),
    y: random.next(),
    size: random.between(0.003, weather === 'petals' ? 0.013 : 0.008),
    speed: random.whole(1, 2),
    phase: random.next(),
  }));
  const drawing = drawPicture('video', name, { about, size });
  const page = await browser.newPage();
  await page.addScriptTag({ path: join(root, 'scripts/films/page.js') });
  const film = await page.evaluateHandle((options) => openFilm(options), {
    ...size,
    drawing,
    weather: { kind: weather, bits },
  });
  const input = ['-f', 'image2pipe', '-c:v', 'mjpeg', '-r', framesPerSecond, '-i', '-'];
  const output = ['-c:v', 'libx264', '-preset', 'ultrafast', '-qp', '8', file];
  const encoder = spawn('ffmpeg', ['-y', '-loglevel', 'error', ...input, ...output], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const encoded = finished(encoder);
  const count = filmSeconds * framesPerSecond;
  for (let index = 0; index < count; index += 1) {
    const frame = await film.evaluate((draw, part) => draw(part), index / count);
    if (!encoder.stdin.write(Buffer.from(frame, 'base64'))) {
      await new Promise((resolve) => encoder.stdin.once('drain', resolve));
    }
  }
  encoder.stdin.end();
  await encoded;
  await page.close();
}

async function recordMusic(file, key, character) {
  const sound = openAudio({ key, seconds: filmSeconds, character });
  await writeFile(file, sound.read(0, sound.size));
}

const colours = ['-pix_fmt', 'yuv420p', '-color_range', 'tv'];
const picture = (size, quality) => [
  ...['-vf', `scale=${size}:out_range=tv`, '-c:v', 'libx264', '-preset', 'slow'],
  ...['-tune', 'animation', '-bf', 0, '-crf', quality, ...colours],
  ...['-g', framesPerSecond * 4, '-keyint_min', framesPerSecond * 4, '-sc_threshold', 0],
];

/** One file, with a playlist that names the places of its parts. */
const stream = (name) => [
  ...['-f', 'hls', '-hls_time', 4, '-hls_playlist_type', 'vod', '-hls_segment_type', 'fmp4'],
  ...['-hls_flags', 'single_file', join(folder, `${name}.m3u8`)],
];

async function make(browser, name, film) {
  const scratch = await mkdtemp(join(tmpdir(), 'film-'));
  const at = (file) => join(scratch, file);
  await drawFrames(browser, name, film, at('frames.mkv'));
  await recordMusic(at('zh.wav'), `film ${name}`, film.character);
  const tall = (short, long) => (film.isTall ? `${short}:${long}` : `${long}:${short}`);
  const sound = ['-c:a', 'aac', '-b:a', '64k'];
  await ffmpeg(
    ...['-i', at('frames.mkv'), '-i', at('zh.wav'), ...picture(tall(540, 960), 29), ...sound],
    ...['-movflags', '+faststart', join(folder, `${name}.mp4`)],
  );
  if (film.hasQualities) {
    const frames = ['-i', at('frames.mkv'), '-an'];
    for (const [short, long] of [
      [480, 854],
      [720, 1280],
      [1080, 1920],
    ]) {
      await ffmpeg(...frames, ...picture(tall(short, long), 30), ...stream(`${name}-${short}p`));
    }
  }
  if (film.characterInEnglish) {
    await recordMusic(at('en.wav'), `film ${name} en`, film.characterInEnglish);
    // The second sound is wider and warmer, as in a hall.
    const mixed = 'aecho=0.8:0.7:60|90:0.28|0.2,bass=g=4,extrastereo=m=1.6,alimiter=limit=0.9';
    for (const language of ['zh', 'en']) {
      const music = ['-i', at(`${language}.wav`), '-vn', ...sound];
      await ffmpeg(...music, ...stream(`${name}-${language}-original`));
      await ffmpeg(...music, '-af', mixed, ...stream(`${name}-${language}-mixed`));
    }
  }
  await rm(scratch, { recursive: true });
  console.log(`${name} is made.`);
}

const wanted = process.argv.slice(2);
const browser = await chromium.launch({ executablePath: findChromium() });
await Promise.all(
  Object.entries(films)
    .filter(([name]) => wanted.length === 0 || wanted.includes(name))
    .map(([name, film]) => make(browser, name, film)),
);
await browser.close();
