import { TextPage } from './TextPage';
import { history } from './texts/history';

export default function OurHistory() {
  return <TextPage text={history} />;
}
