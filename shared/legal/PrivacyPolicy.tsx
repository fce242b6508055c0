import { LegalPage } from './LegalPage';

export default function PrivacyPolicy() {
  return <LegalPage document="privacy" />;
}
