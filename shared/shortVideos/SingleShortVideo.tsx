import { useRecord } from '@/core/loading';
import { usePageParams } from '@/core/navigation';
import { BeforeEpisodes } from './PortraitShortVideoComp';
import { readShortVideo } from './records';
import { episodeRequest } from './requests';
import { ShortVideo } from './ShortVideo';

/** One short video by itself, as links lead to it. */
export default function SingleShortVideo() {
  const { id } = usePageParams('ShortVideo');
  const load = useRecord({ request: episodeRequest(id), read: readShortVideo, needs: ['is_vip'] });
  return load.record ? <ShortVideo video={load.record} /> : <BeforeEpisodes load={load} />;
}
