import { getLayout } from '@/core/state';
import { TextPage } from './TextPage';
import { howToUse } from './texts/howToUse';
import { sources } from './texts/sources';

export default function HowToUse() {
  const { CHS, CHT, ENG } = sources[getLayout()];
  const words = { CHS: { sources: CHS }, CHT: { sources: CHT }, ENG: { sources: ENG } };
  return <TextPage text={howToUse} words={words} />;
}
