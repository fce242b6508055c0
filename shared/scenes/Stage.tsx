import { useEffect, useState, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { IsAway, StageWidth } from './measure';
import { PieceView } from './PieceView';
import type { Question } from './questions';
import { AwaitContext, type Scene } from './scene';
import { SceneQuestion } from './SceneQuestion';
import { unseen } from './unseen';

interface StageProps<Name extends string> {
  scene: Scene<Name>;
  /** The pieces that stand here; all of the scene's when left out. */
  names?: readonly Name[];
  /** Width in points, by which everything on the stage is sized. */
  width: number;
  /** The stage's height divided by its width. */
  ratio: number;
  /** True while the listener is elsewhere; the stage then doesn't show, but keeps its state. */
  isAway?: boolean;
  /** Called for each tap on something that has a name, after its sound. */
  onPress?: (name: Name) => void;
  /** Drawn above all pieces; `useMeasure` gives their places. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A place with its things and figures, and what they ask when touched. */
export function Stage<Name extends string>(props: StageProps<Name>) {
  const {
    scene,
    names = scene.names,
    width,
    ratio,
    isAway = false,
    onPress,
    children,
    style,
  } = props;
  const [question, setQuestion] = useState<Question>();
  useEffect(() => scene.settle(), [scene]);

  function press(name: Name) {
    setQuestion(scene.get(name).question);
    onPress?.(name);
  }
  return (
    <AwaitContext value={scene.awaitPicture}>
      <StageWidth value={width}>
        <IsAway value={isAway}>
          <View
            aria-hidden={isAway}
            style={[{ width, height: width * ratio }, style, isAway && unseen]}
          >
            {names.map((name) => (
              <PieceView key={name} piece={scene.pieces[name]} onPress={() => press(name)} />
            ))}
            {children}
          </View>
        </IsAway>
        {question && (
          <SceneQuestion question={question} width={width} onClose={() => setQuestion(undefined)} />
        )}
      </StageWidth>
    </AwaitContext>
  );
}
