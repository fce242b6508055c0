import { useEffect, useState } from 'react';
import { useRecord } from '@/core/loading';
import { usePageFocus, usePublish } from '@/core/navigation';
import { markRead } from '@/core/server/readMarkers';
import { getLayout, useAppState } from '@/core/state';
import { boards } from '@/shared/messages/records';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { playable } from '@/shared/video/playable';
import { useVideo } from '@/shared/video/useVideo';
import { readAnimation } from './records';
import { useHall } from './useHall';

/**
 * Index of the part to show first: the one asked for if it exists, else the first; -1 without any.
 */
const firstPart = (count: number, asked = 0) =>
  count === 0 ? -1 : asked >= 0 && asked < count ? asked : 0;

/** An animation's page: its film, the hall before it, and what is written under it. */
export function useAnimation(id: number, askedPart: number | undefined) {
  const isPhone = getLayout() === 'phone';
  const load = useRecord({
    request: { path: ['animation', id], lastQuery: isPhone ? undefined : { is_pad: true } },
    read: readAnimation,
    needs: ['is_vip'],
  });
  const animation = load.record;
  const parts = animation?.animation_parts ?? [];

  // Changes with the user and their membership; the page then starts anew with its first part.
  const viewer = useAppState(({ my_profile: { id, is_vip } }) => `${id} ${is_vip === true}`);
  const [chosen, choose] = useState<{ viewer: string; part: number }>();
  const part =
    chosen?.viewer === viewer && chosen.part < parts.length
      ? chosen.part
      : firstPart(parts.length, askedPart);

  const [isPaused, setPaused] = useState(true);
  /** False until something is played: the hall shows a picture in place of the film. */
  const [isOpen, setOpen] = useState(false);
  const video = useVideo({
    subject: part,
    addresses: isOpen ? [playable(parts[part]?.video?.video_url ?? '')] : [],
    renew: load.loadNow,
    startsItself: false,
  });

  function play(position: number) {
    choose({ viewer, part: position });
    setPaused(false);
    setOpen(true);
    if (parts[position]?.can_view) video.play();
    else video.pause();
  }

  /** Starts or stops the film, from the projector. */
  function toggle() {
    if (part < 0) return;
    if (isPaused) play(part);
    else {
      video.pause();
      setPaused(true);
    }
  }

  // The film pauses when the page is left, and stays paused on the way back.
  const isShown = usePageFocus();
  useEffect(() => (isShown ? () => setPaused(true) : undefined), [isShown]);

  useEffect(() => void markRead('Animation', id), [id]);
  const hall = useHall(id);
  const wantsBoard = useAppState((state) => !isPhone || state.message_part_visible);
  const board = useMessageBoard(boards.animation, animation && wantsBoard ? id : undefined);

  const publish = usePublish();
  useEffect(() => {
    if (animation) publish({ animation });
  }, [publish, animation]);

  return { load, parts, part, video, isOpen, play, toggle, hall, board };
}

export type AnimationModel = ReturnType<typeof useAnimation>;
