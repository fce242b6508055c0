/*
 * Swipes through upright videos from one of two sources: a list handed over through navigation and
 * kept in local state, or one loaded here. Both give the same pair of videos and change, so the
 * pages needn't know which is in use. A turn moves the index, which leads to a counted visit and,
 * near the end, to a request for more.
 */
import { useEffect, useRef, useState } from 'react';
import { VerticalPager } from '@/core/kit/pager/VerticalPager';
import { useList } from '@/core/loading';
import { useHandedOver, usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { DarkState } from '@/shared/video/DarkState';
import { useLightStatusBar } from '@/core/kit/useLightStatusBar';
import { idOf, readMusicVideo, type MusicVideoRecord } from '../records';
import { noteVisit, pagerRequest } from '../requests';
import { portraitTexts } from '../texts';
import { PortraitVideo } from './PortraitVideo';

/** How many videos before the end the next page of them is asked for. */
const AHEAD = 5;

type Handed = { videos?: MusicVideoRecord[] };

/** The upright music videos, one a page, to be swiped through. */
export function PortraitPager({ onShare }: { onShare: (video: MusicVideoRecord) => void }) {
  const { hasNewContent = false } = usePageParams('PortraitMusicVideosFlat');
  const { videos: handed = [] } = useHandedOver<Handed>() ?? {};
  const t = useTexts(portraitTexts);
  const [held, setHeld] = useState(handed);
  const isGiven = handed.length > 0;
  // Handed videos need no request, but the hook is still called, to keep the order of hooks.
  const list = useList({
    request: isGiven ? undefined : pagerRequest(hasNewContent),
    read: readMusicVideo,
    idOf,
  });
  const videos = isGiven ? held : list.items;
  const change = isGiven ? setHeld : list.change;
  const [index, setIndex] = useState(0);
  const [isStill, setStill] = useState(false);
  // An index past the end falls back to the last video: 7 with five videos picks number 4. An
  // empty list gives -1 and so undefined, which leads to the dark state below.
  const current = videos[Math.min(index, videos.length - 1)];
  useLightStatusBar();
  useVisits(current && idOf(current));

  function turn(next: number) {
    setIndex(next);
    // With 20 videos, page 15 is the first to ask for more, as 15 >= 20 - 5.
    if (next >= videos.length - AHEAD && list.more !== 'none') list.loadMore();
  }

  if (!current) return <DarkState load={list} empty={t.empty} />;
  return (
    <VerticalPager
      count={videos.length}
      index={videos.indexOf(current)}
      onIndexChange={turn}
      swipeEnabled={!isStill}
      load={isGiven ? undefined : list}
      renderPage={(page) => {
        const video = videos[page]!;
        // Key and change go by id and not by page, so a change finds its video even if its place
        // has moved. With page 4 current, pages 3 and 5 are near and 2 and 6 are far.
        const id = idOf(video);
        return (
          <PortraitVideo
            key={id}
            video={video}
            change={(to) => change((all) => all.map((one) => (idOf(one) === id ? to(one) : one)))}
            isActive={video === current}
            isFar={Math.abs(page - videos.indexOf(current)) > 1}
            onShare={onShare}
            onHold={(isHeld) => video === current && setStill(isHeld)}
          />
        );
      }}
    />
  );
}

/** Counts a visit for each video that is reached, once. */
function useVisits(id: number | undefined) {
  // A ref, so adding an id causes no new render. Swiping back to a video finds its id here and
  // counts nothing; a newly mounted pager starts with an empty set.
  const seen = useRef(new Set<number>());
  useEffect(() => {
    if (id === undefined || seen.current.has(id)) return;
    seen.current.add(id);
    noteVisit(id);
  }, [id]);
}
