import { info } from '@/core/device/info';
import { scale } from '@/core/kit/scale';
import { PlainTopTabs } from './PlainTopTabs';

export default function AboutUsTabs() {
  return <PlainTopTabs fontSize={scale(info.os === 'ios' ? 14 : 13.5)} />;
}
