import bloom from '@/assets/sounds/bloom.mp3';
import bubble from '@/assets/sounds/bubble.mp3';
import openDoor from '@/assets/sounds/open_door.mp3';
import press from '@/assets/sounds/press.mp3';
import scan from '@/assets/sounds/scan.mp3';
import water from '@/assets/sounds/water.mp3';
import woodenFish from '@/assets/sounds/wooden_fish.mp3';

/** The app's own short sounds. */
export const sounds: Record<string, number | string | undefined> = {
  'bloom.mp3': bloom,
  'bubble.mp3': bubble,
  'open_door.mp3': openDoor,
  'press.mp3': press,
  'scan.mp3': scan,
  'water.mp3': water,
  'wooden_fish.mp3': woodenFish,
};
