import { given } from '@/core/kit/given';
import { getLayout } from '@/core/state';
import { AgreementPage } from './AgreementPage';
import { titledPolicy } from './policy';

const layout = getLayout();

const texts = {
  CHS: titledPolicy('CHS', layout),
  CHT: titledPolicy('CHT', layout),
  ENG: titledPolicy('ENG', layout),
};

export default function PrivacyPolicy() {
  return <AgreementPage texts={texts} end={given(layout === 'phone' ? 100 : 250)} />;
}
