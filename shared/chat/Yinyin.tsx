import { useEffect, useState } from 'react';
import { View } from 'react-native';
import blinks from '@/assets/pictures/chat/yinyin-blinks.svg';
import sits from '@/assets/pictures/chat/yinyin.svg';
import { useReducedMotion } from '@/core/device/reducedMotion';
import { Image } from '@/core/kit/Image';
import { Pulse } from '@/core/kit/Motion';

/** How long her eyes are open and closed, in ms. */
const EYES = { open: 3800, closed: 150 };

/** Yinyin on her rug. She breathes and blinks, unless the listener wants rest. */
export function Yinyin({ width }: { width: number }) {
  const [isBlinking, setBlinking] = useState(false);
  const rests = useReducedMotion();

  useEffect(() => {
    if (rests) return;
    const turn = () => setBlinking((before) => !before);
    const timer = setTimeout(turn, isBlinking ? EYES.closed : EYES.open);
    return () => clearTimeout(timer);
  }, [isBlinking, rests]);

  const size = { width, height: (width * 378) / 468 };
  return (
    <Pulse from={{ scale: 1 }} to={{ scale: 1.015 }} ms={1900} heldAt={rests ? 0 : null}>
      <View style={size}>
        <Image source={sits} isAwaited style={size} />
        <View style={{ position: 'absolute', opacity: isBlinking ? 1 : 0 }}>
          <Image source={blinks} isAwaited style={size} />
        </View>
      </View>
    </Pulse>
  );
}
