import empty from '@/assets/pictures/states/empty.svg';
import offline from '@/assets/pictures/states/offline.svg';
import welcome from '@/assets/pictures/states/welcome.svg';
import { Image } from './Image';
import { sized } from './sized';

const pictures = { empty, offline, welcome };

/** A picture of the Tolvane, above the words of a page that has nothing else to show. */
export const StatePicture = ({ name }: { name: keyof typeof pictures }) => (
  <Image source={pictures[name]} resizeMode="contain" style={size} />
);

const size = { width: sized(200), height: sized(150), marginBottom: sized(12) };
