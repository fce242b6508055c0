import { particulars } from './particulars';
import { TextPage } from './TextPage';
import { enterprise } from './texts/enterprise';

export default function OurEnterprise() {
  return <TextPage text={enterprise} words={particulars} />;
}
