import { given } from '@/core/kit/given';
import { AgreementPage } from './AgreementPage';
import { userAgreement } from './agreement';

export default function UserAgreement() {
  return <AgreementPage texts={userAgreement} end={given(150)} />;
}
