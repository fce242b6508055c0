import { expect, test } from 'vitest';
import type { ShortVideoRecord } from './records';
import { episodeLabel, titleWithin } from './rules';

test.each([
  ['长街灯火 第一集：雨夜', '第一集：雨夜'],
  ['长街灯火第2集', '第2集'],
  ['长街灯火·渡口', '渡口'],
  ['長街燈火（一）', '（一）'],
  ['Home: Alone', 'Alone'],
  ['长街灯火', ''],
  ['', ''],
  // Only begins alike.
  ['Homecoming', 'Homecoming'],
  ['长街灯火人家', '长街灯火人家'],
  ['雨夜的长街灯火', '雨夜的长街灯火'],
])('the title "%s" is "%s" within its series', (title, own) => {
  const series = { title: '长街灯火', title_cht: '長街燈火', title_eng: 'Home' };
  expect(titleWithin(series, title)).toBe(own);
  expect(titleWithin({ title: '' }, title)).toBe(title);
});

test.each([
  [{ short_title: '雨夜', title: '长街灯火 第三集' }, '雨夜'],
  [{ title: '长街灯火 第三集' }, '第三集'],
  [{ title: '长街灯火' }, '3'],
  [{}, '3'],
])('%j is labelled "%s" as the third episode', (episode, label) => {
  const series = { title: '长街灯火' };
  expect(episodeLabel(series, episode as ShortVideoRecord, 2, 'CHS')).toBe(label);
});
