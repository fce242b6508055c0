import { expect, test } from 'vitest';
import { idOfSkin, idOfTrack, readSkinExample, readTrackExample } from './records';

test('tracks and skins are shown also when they come without an id', () => {
  const idIn = (source_title: string) =>
    idOfTrack(readTrackExample({ source_title, audio: { filename_without_suffix: '序' } })!);
  expect(idIn('海')).not.toBe(idIn('山'));
  expect(idOfSkin(readSkinExample({ app_theme_name_chs: '冬' })!)).toBe('冬');
});
