import { StyleSheet, View } from 'react-native';
import { playUiSound } from '@/core/kit/playUiSound';
import { useLanguage, useTexts } from '@/core/state/language';
import { useStore, type Store } from '@/core/store';
import { Bouncing } from './Bouncing';
import { useMeasure } from './measure';
import type { Piece } from './pieces';
import { ScenePicture } from './ScenePicture';
import { Sign } from './Sign';
import { SpeechBubble } from './SpeechBubble';
import { unseen } from './unseen';
import { useSpeech } from './useSpeech';

const nameless = ['', '', ''] as const;

interface PieceViewProps {
  piece: Store<Piece>;
  onPress: () => void;
}

/** One piece of a scene, with what it says. */
export function PieceView({ piece: store, onPress }: PieceViewProps) {
  const piece = useStore(store);
  const { name, sound = 'bubble.mp3', speech, at, isHidden = false } = piece;
  const { label } = useTexts({ label: name ?? nameless });
  const isEnglish = useLanguage() === 'ENG';
  const { place, width } = useMeasure();
  const { spoken, speak } = useSpeech(speech);

  function press() {
    if (sound) playUiSound(sound);
    speak();
    onPress();
  }
  return (
    <>
      {name ? (
        <Bouncing
          label={[label, piece.sign?.count].filter(Boolean).join(' · ')}
          isCalm={piece.isCalm}
          jump={piece.jump}
          isHidden={isHidden}
          place={place(piece)}
          onPress={press}
        >
          <Drawing piece={piece} />
          {piece.sign && (
            <View
              style={[
                styles.sign,
                { transform: [{ translateX: (piece.sign.shift ?? 0) * width }] },
              ]}
            >
              <Sign text={label} {...piece.sign} />
            </View>
          )}
        </Bouncing>
      ) : (
        <View
          aria-hidden={isHidden}
          style={[place(piece), { pointerEvents: 'none' }, isHidden && unseen]}
        >
          <Drawing piece={piece} />
        </View>
      )}
      {speech && !isHidden && (
        <SpeechBubble
          spoken={spoken}
          bubble={(isEnglish && speech.englishBubble) || speech.bubble}
          at={at}
        />
      )}
    </>
  );
}

function Drawing({ piece: { picture, fit, tilt = 0, isMirrored, parts = [] } }: { piece: Piece }) {
  const { place } = useMeasure();
  const turned =
    tilt || isMirrored
      ? { transform: [{ rotateX: `${tilt}deg` }, { scaleX: isMirrored ? -1 : 1 }] }
      : undefined;
  return (
    <>
      {picture !== undefined && (
        <ScenePicture
          source={picture}
          resizeMode={fit}
          style={[{ width: '100%', height: '100%' }, turned]}
        />
      )}
      {parts.map((part, index) => (
        <ScenePicture key={index} source={part.picture} style={place(part)} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  /** Wider than the piece, as a longer name would be cut off. */
  sign: {
    position: 'absolute',
    bottom: 0,
    left: -100,
    right: -100,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
