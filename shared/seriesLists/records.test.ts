import { expect, test } from 'vitest';
import { readCulture } from './records';

test('the list has all videos of a series, also without their ids', () => {
  const short_videos = [{ cover: 'a', short_title: '一' }, { cover: 'b' }];
  const read = readCulture({ short_video_comp: { short_video_comp_id: 1, short_videos } });
  expect(read?.short_video_comp.short_videos).toMatchObject(short_videos);
});
