import { expect, test } from 'vitest';
import { getState } from '@/core/state';
import { switchFeatures } from './features';
import { readVersionCheck } from './records';

test('the server switches features off by any word for no, and leaves alone what it doesn’t name', () => {
  const tell = (reply: object) => switchFeatures(readVersionCheck(reply)!);
  tell({ message_part_visible: true, zivra_game_visible: true, chat_yinyin_visible: true });
  expect(getState()).toMatchObject({ zivra_game_visible: true, zivra_movie_visible: false });
  tell({ message_part_visible: null, zivra_game_visible: false });
  expect(getState()).toMatchObject({
    message_part_visible: false,
    zivra_game_visible: false,
    chat_yinyin_visible: true,
  });
});
