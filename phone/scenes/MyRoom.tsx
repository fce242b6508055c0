import { useEffect } from 'react';
import { View } from 'react-native';
import background from '@/assets/pictures/scenes/myRoom/background.webp';
import boy from '@/assets/pictures/scenes/myRoom/boy.svg';
import girl from '@/assets/pictures/scenes/myRoom/girl.svg';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { colors } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import { useMeasure } from '@/shared/scenes/measure';
import { units, type Pieces } from '@/shared/scenes/pieces';
import { useScene } from '@/shared/scenes/scene';
import { ScenePage } from '@/shared/scenes/ScenePage';
import { useFurnishings, type Furnishing } from './furnishing';

const pictureOf = (sex: string) => (sex === '女性' ? girl : boy);

const pieces = (sex: string) =>
  ({
    background: { at: [0, 0], size: units(1200, 2048), picture: background, fit: 'stretch' },
    listener: {
      at: [0.62, 0.34],
      size: [0.2, (0.2 * 325) / 220],
      picture: pictureOf(sex),
      name: ['我', '我', 'Me'],
      isCalm: true,
    },
  }) satisfies Pieces;

/** The listener's own room, with what they took for it from the garden's shop. */
export default function MyRoom() {
  const sex = useAppState((state) => state.my_profile.sex);
  const scene = useScene(pieces(sex));
  const { furnishings, isLoading } = useFurnishings();
  useEffect(() => scene.change('listener', { picture: pictureOf(sex) }), [scene, sex]);
  return (
    <ScenePage
      scene={scene}
      isWaiting={isLoading}
      title={['我的小屋', '我的小屋', 'My Room']}
      isDetail
      ground={given('#d3b8ac')}
      ink={colors.onNight}
    >
      {furnishings.map((furnishing) => (
        <Furniture key={furnishing.key} furnishing={furnishing} />
      ))}
    </ScenePage>
  );
}

function Furniture({ furnishing }: { furnishing: Furnishing }) {
  const { place } = useMeasure();
  return (
    <View style={[place(furnishing), { pointerEvents: 'none' }]}>
      <Image
        source={furnishing.picture}
        resizeMode="contain"
        style={{ width: '100%', height: '100%' }}
      />
    </View>
  );
}
