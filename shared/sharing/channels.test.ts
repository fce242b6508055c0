/*
 * Hands one overlong description to three channels, with the functions of both apps replaced by
 * spies.
 */
import { expect, test, vi } from 'vitest';
import { qq } from '@/core/device/qq';
import { wechat } from '@/core/device/wechat';
import { handOver } from './channels';

test('each card leaves out the end of a long description, with which WeChat would refuse it', () => {
  const given = [
    vi.spyOn(wechat, 'shareWebPage').mockResolvedValue(),
    vi.spyOn(wechat, 'shareMusicVideo').mockResolvedValue(),
    vi.spyOn(qq, 'shareToFriend').mockResolvedValue(),
  ];
  // Each of these characters takes three bytes in UTF-8, so 342 make 1026, just over a kilobyte;
  // the 200 that remain make 600.
  const card = { title: '雨天集', description: '庭'.repeat(342), imageUrl: '', pageUrl: '' };
  handOver('wechat', card);
  handOver('moments', { ...card, sound: { id: '1', url: '', seconds: 1 } });
  handOver('qq', card);
  const description = '庭'.repeat(200);
  for (const share of given)
    expect(share).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ description }));
});
