import { particulars } from './particulars';
import { TextPage } from './TextPage';
import { property } from './texts/property';

export default function IntellectualProperty() {
  return <TextPage text={property} words={particulars} />;
}
