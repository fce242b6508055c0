/*
 * Joins a music video's player and its content on one page, and lets a layout add its own parts
 * through children. One load feeds them all: the player renews the record with loadNow, and a
 * change made by children shows in player and content too.
 */
import type { ReactNode } from 'react';
import { usePageParams } from '@/core/navigation';
import { FilmPage } from '@/shared/video/FilmPage';
import { useLightStatusBar } from '@/core/kit/useLightStatusBar';
import { MusicVideoContent } from './MusicVideoContent';
import { MusicVideoPlayer } from './MusicVideoPlayer';
import type { MusicVideoRecord } from './records';
import { useBoxSize } from './useBoxSize';
import { useMusicVideo } from './useMusicVideo';

/**
 * Called in each render, also before there is a record, so it has to cope with an undefined video.
 */
interface MusicVideoPageProps {
  /** Adds what only one layout has, such as a menu in the header. */
  children?: (
    video: MusicVideoRecord | undefined,
    change: (changes: Partial<MusicVideoRecord>) => void,
  ) => ReactNode;
}

export default function MusicVideoPage({ children }: MusicVideoPageProps) {
  const { id } = usePageParams('MusicVideo');
  const { load, board } = useMusicVideo(id);
  // Children pass only the fields that differ: { is_new: false } is spread over the held record
  // and leaves its other fields as they were.
  const { record: video, change } = load;
  useLightStatusBar();
  return (
    <>
      {/* A known video stays, even if the latest reply was a failure. */}
      <FilmPage
        load={video ? { ...load, status: 'loaded' } : load}
        playerHeight={useBoxSize().height}
        player={() => video && <MusicVideoPlayer video={video} renew={load.loadNow} />}
      >
        {video && <MusicVideoContent video={video} board={board} />}
      </FilmPage>
      {children?.(video, (changes) => change((held) => ({ ...held, ...changes })))}
    </>
  );
}
