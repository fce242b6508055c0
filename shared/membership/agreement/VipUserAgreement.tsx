import { given } from '@/core/kit/given';
import { getLayout } from '@/core/state';
import { AgreementPage } from '@/shared/legal/AgreementPage';
import { chs } from './chs';
import { cht } from './cht';
import { eng } from './eng';

const texts = { CHS: chs, CHT: cht, ENG: eng };

export default function VipUserAgreement() {
  return <AgreementPage texts={texts} end={given(getLayout() === 'phone' ? 100 : 160)} />;
}
