import { expect, test } from 'vitest';

import { adjustTextWithLang, convertToHans, convertToHant } from '.';
import { counterparts, onlyToSimplified, onlyToTraditional } from './tables';

test.each([
  ['', ''],
  ['Take 时间!', 'Take 時間!'],
  ['你后来里发现钟表', '妳後來裡發現鐘表'],
  ['岁属时宫长带临绝养', '歲屬時宮長帶臨絕養'],
  ['卫温却启着为爲', '衛溫卻啟著為為'],
  ['复历汇获几尽脏冲于杰', '復歷匯獲幾盡髒沖於傑'],
  ['産衆裏綫啓歎閑鶏鑒峯牀', '產眾裡線啟嘆閒雞鑑峰床'],
  ['干台面只系松余表谷征斗卷回向制准范岩郁采', '干台面只系松余表谷征斗卷回向制准范岩郁采'],
  ['辛丑占岳签名', '辛丑占岳簽名'],
  ['哗', '嘩'],
  ['嘩', '譁'],
  ['、カナ한글🎵𠮷\ufa0c', '、カナ한글🎵𠮷\ufa0c'],
])('%s in traditional characters is %s', (text, expected) => {
  expect(convertToHant(text)).toBe(expected);
});

test.each([
  ['發髮乾幹臺颱檯裡裏係繫後著遊爲', '发发干干台台台里里系系后着游为'],
  ['佈喫嶽巖', '布吃岳岩'],
  ['妳和🎵', '妳和🎵'],
  ['\ufa0c', '\u5140'],
])('%s in simplified characters is %s', (text, expected) => {
  expect(convertToHans(text)).toBe(expected);
});

test('follows the language', () => {
  expect(adjustTextWithLang('時间', 'CHS')).toBe('时间');
  expect(adjustTextWithLang('時间', 'CHT')).toBe('時間');
  expect(adjustTextWithLang('時间', 'ENG')).toBe('時间');
});

test('no character has two counterparts', () => {
  const pairs = (text: string) => text.match(/\S\S/g) ?? [];
  const traditionalKeys = pairs(counterparts + onlyToTraditional).map((pair) => pair[0]);
  const simplifiedKeys = [
    ...pairs(counterparts).map((pair) => pair[1]),
    ...pairs(onlyToSimplified).map((pair) => pair[0]),
  ];
  expect(traditionalKeys).toHaveLength(2508);
  expect(new Set(traditionalKeys).size).toBe(2508);
  expect(simplifiedKeys).toHaveLength(2857);
  expect(new Set(simplifiedKeys).size).toBe(2857);
});
