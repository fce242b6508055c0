import { expect, test } from 'vitest';
import { albumById, musicPackages, smartLabels, smartList } from '.';

const soundsOf = (name: string) => {
  const list =
    smartLabels.find(({ text }) => text[0] === name) ??
    musicPackages.find(({ title }) => title[0] === name);
  return [...new Set(list?.audios.map(({ character }) => character))];
};

test.each([
  ['睡觉', ['sleep', 'lullaby']],
  ['冥想', ['sleep']],
  ['运动', ['sport']],
  ['给孩子的睡前半小时', ['bright', 'lullaby', 'sleep']],
])('the tracks of "%s" fit its title', (name, sounds) => {
  expect(soundsOf(name)).toEqual(sounds);
});

test('smart lists begin with tracks that anyone can hear, and the longest holds none twice', () => {
  const lists = [...smartLabels, ...musicPackages].map(({ audios }) => audios);
  expect(new Set(lists.map(([first]) => first?.access))).toEqual(new Set(['free']));
  expect(smartList.slice(0, 10).every(({ access }) => access === 'free')).toBe(true);
  expect(new Set(smartList).size).toBe(130);
});

test('the members’ tape is as long as its album', () => {
  const { master, audios } = albumById.get(15)!;
  expect(master?.seconds).toBe(audios.reduce((sum, { seconds }) => sum + seconds, 0));
});
