import { KennelRoom } from '@/shared/scenes/kennel/KennelRoom';
import { useReply } from '@/shared/scenes/words';

/** The pet's room while it is out. */
export default function MyPet() {
  // Has what the dog says at hand when the listener goes on to the kennel.
  useReply('dog_home');
  return <KennelRoom title={['我的宠物', '我的寵物', 'My Pet']} isDetail />;
}
