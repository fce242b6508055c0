import { getLayout } from '@/core/state';
import { LegalPage } from './LegalPage';

export default function PrivacyPolicy() {
  return <LegalPage document="privacy" roomBelow={getLayout() === 'phone' ? 100 : 250} />;
}
