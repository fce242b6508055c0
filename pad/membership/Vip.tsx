import { VipPage } from '@/shared/showcase/VipPage';
import { PlanSegments } from './PlanSegments';

export default function Vip() {
  return <VipPage Chooser={PlanSegments} />;
}
