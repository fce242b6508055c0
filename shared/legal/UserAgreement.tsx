import { LegalPage } from './LegalPage';

export default function UserAgreement() {
  return <LegalPage document="agreement" />;
}
