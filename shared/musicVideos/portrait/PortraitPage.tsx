/*
 * Loads one upright video by the id in the page's params, and shows a dark state as long as there
 * is no record. The load's change function goes along with the video, so changes made there land
 * in the record held here.
 */
import { useEffect } from 'react';
import { useRecord } from '@/core/loading';
import { usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { DarkState } from '@/shared/video/DarkState';
import { useLightStatusBar } from '@/core/kit/useLightStatusBar';
import { readMusicVideo, type MusicVideoRecord } from '../records';
import { noteVisit, portraitRequest } from '../requests';
import { portraitTexts } from '../texts';
import { PortraitVideo } from './PortraitVideo';

/** One upright music video. */
export function PortraitPage({ onShare }: { onShare: (video: MusicVideoRecord) => void }) {
  const { id } = usePageParams('PortraitMusicVideo');
  const t = useTexts(portraitTexts);
  const load = useRecord({ request: portraitRequest(id), read: readMusicVideo });
  useLightStatusBar();
  // Goes by the id alone and doesn't wait for the record.
  useEffect(() => noteVisit(id), [id]);
  if (!load.record) return <DarkState load={load} empty={t.empty} />;
  return <PortraitVideo video={load.record} change={load.change} onShare={onShare} />;
}
