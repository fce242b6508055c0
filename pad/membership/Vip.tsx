import { VipPage } from '@/shared/membership/VipPage';
import { PlanSegments } from './PlanSegments';

export default function Vip() {
  return <VipPage Chooser={PlanSegments} />;
}
