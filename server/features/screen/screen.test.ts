import { expect, test } from 'vitest';
import { useServer, type Json } from '../../testing';

const { client } = useServer();

/** Loads a playlist with all that it names. */
async function load(address: string) {
  const reply = await fetch(address);
  expect(reply.status, address).toBe(200);
  if (!address.includes('.m3u8')) return;
  const named = (await reply.text()).matchAll(/URI="([^"]+)"|^([^#\n].*)$/gm);
  const files = new Set([...named].map(([, uri, line]) => uri ?? line!));
  for (const file of files) await load(new URL(file, address).href);
}

test('each episode shows another film than the one before, with all its clarities and sounds', async () => {
  const ask = client();
  const { objects: films } = await ask('GET', 'zivra_movie/?limit=100');
  const { objects: listed } = await ask('GET', 'short_video_comp/?limit=100');
  const series = await Promise.all(
    listed.map(({ short_video_comp_id: id }: Json) => ask('GET', `short_video_comp/${id}/`)),
  );
  const streams = new Map<string, string>();
  for (const { videos, short_videos: episodes = videos } of [...films, ...series]) {
    const shown = episodes.map(({ video_url, audition_url }: Json) => {
      const address = video_url || audition_url;
      const [, , , name = ''] = new URL(address).pathname.split('/');
      streams.set(name, address);
      return name;
    });
    expect(shown.filter((name: string, index: number) => name === shown[index + 1])).toEqual([]);
  }
  expect(streams.size).toBe(6);
  for (const address of streams.values()) await load(address);
});
