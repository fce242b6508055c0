import { VipPage } from '@/shared/showcase/VipPage';
import { PlanCards } from './PlanCards';

export default function Vip() {
  return <VipPage Chooser={PlanCards} />;
}
