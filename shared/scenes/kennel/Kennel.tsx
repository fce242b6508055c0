import { isRecord } from '@/core/isRecord';
import { number } from '@/core/loading/read';
import { lines } from '../pieces';
import { readLines, useReply } from '../words';
import { KennelRoom } from './KennelRoom';
import { SleepingDog } from './SleepingDog';

const firstLines = lines(
  ['z..', 'z..', 'z..'],
  ['zz..', 'zz..', 'zz..'],
  ['汪？', '汪？', 'Woof?'],
  ['汪..汪.', '汪..汪.', 'Woof... woof.'],
  ['zz..', 'zz..', 'zz..'],
  ['嘤嘤..', '嚶嚶..', 'Whimper..'],
  ['困困...', '睏睏...', 'Sleepy...'],
  ['伦家还在睡觉呢', '倫家還在睡覺呢', "I'm still sleeping."],
  ['（肚子咕噜噜响）', '（肚子咕嚕嚕響）', '(Stomach grumbling)'],
  ['（噗）', '（噗）', '(Puff)'],
);

const FIRST_PATIENCE = 9;
const PATIENCE_OF_UNTOLD = 10;

/** Where Yinyin sleeps. */
export default function Kennel() {
  const dog = useReply('dog_home')?.dog;
  const told = isRecord(dog) ? dog : undefined;
  return (
    <KennelRoom title={['岚汪茵茵窝', '岚汪茵茵窩', 'Yinyin Kennel']}>
      <SleepingDog
        says={Array.isArray(told?.speak_texts) ? readLines(told.speak_texts) : firstLines}
        patience={told ? number(PATIENCE_OF_UNTOLD)(told.shit_index) : FIRST_PATIENCE}
      />
    </KennelRoom>
  );
}
