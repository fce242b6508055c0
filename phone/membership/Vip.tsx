import { VipPage } from '@/shared/membership/VipPage';
import { PlanCards } from './PlanCards';

export default function Vip() {
  return <VipPage Chooser={PlanCards} />;
}
