import { useRecord } from '@/core/loading';
import { usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { DarkState } from '@/shared/video/DarkState';
import { useLightStatusBar } from '@/core/kit/useLightStatusBar';
import { readShortVideo } from './records';
import { episodeRequest } from './requests';
import { ShortVideo } from './ShortVideo';
import { listTexts } from './texts';

/** The page of a single short video, to which links lead. */
export default function SingleShortVideo() {
  const { id } = usePageParams('ShortVideo');
  const load = useRecord({ request: episodeRequest(id), read: readShortVideo, needs: ['is_vip'] });
  const t = useTexts(listTexts);
  useLightStatusBar();
  if (!load.record) return <DarkState load={load} empty={t.empty} />;
  return <ShortVideo video={load.record} renew={load.loadNow} />;
}
