/*
 * Turns the state of the table into one row of buttons. While an offer stands these are the four
 * claims and a pass; otherwise they declare a win, discard the selected tile or start anew. A
 * button that the engine's checks rule out stays in its place but is closed, so the row doesn't
 * shift under a finger. Nothing is stored here: presses go to the functions of `game`, and the
 * next table decides what is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { Pressable } from '@/core/kit/Pressable';
import { Text } from '@/core/kit/Text';
import { colors, corners } from '@/core/kit/theme';
import { isListenersTurn, mayClaim, mayDeclare } from './engine';
import type { TableSizes } from './measures';
import type { ClaimKind } from './seats';
import type { useMahjong } from './useMahjong';

/**
 * Each kind is also the name of a style below, looked up by styles[kind], so a new one needs its
 * style there.
 */
type Kind = 'primary' | 'warm' | 'ghost';

const claims: readonly (readonly [ClaimKind, string, Kind])[] = [
  ['hu', '胡', 'primary'],
  ['chi', '吃', 'warm'],
  ['peng', '碰', 'warm'],
  ['gang', '杠', 'primary'],
];

interface ControlsProps {
  game: ReturnType<typeof useMahjong>;
  sizes: TableSizes;
}

/** The buttons of the listener's turn, or those that answer an offer. */
export function Controls({ game, sizes }: ControlsProps) {
  const { table } = game;
  const text = { fontSize: sizes.buttonText };
  // Asked first, so an offer replaces the other row as a whole: discarding and restarting can't be
  // reached from here until it is gone.
  if (table.claimOffer) {
    const button = { text, height: sizes.claimButton };
    return (
      <View style={styles.row}>
        {claims.map(([claim, label, kind]) => (
          <GameButton
            key={claim}
            {...button}
            label={label}
            kind={kind}
            isOpen={mayClaim(table, claim)}
            onPress={() => game.claim(claim)}
          />
        ))}
        <GameButton {...button} label="过" onPress={game.pass} />
      </View>
    );
  }
  // The discard button compares the selected id with undefined, since an id of 0 would otherwise
  // count as no selection.
  const button = { text, height: sizes.actionButton };
  return (
    <View style={styles.row}>
      <GameButton
        {...button}
        label="胡牌"
        kind="primary"
        isOpen={mayDeclare(table)}
        onPress={game.declare}
      />
      <GameButton
        {...button}
        label="打出所选"
        kind="warm"
        isOpen={isListenersTurn(table) && table.selectedTileId !== undefined}
        onPress={game.discardSelected}
      />
      <GameButton {...button} label="重新开始" onPress={game.restart} />
    </View>
  );
}

interface GameButtonProps {
  label: string;
  kind?: Kind;
  /**
   * Open when left out, as for passing and restarting, which depend on no check.
   */
  isOpen?: boolean;
  height: number;
  text: { fontSize: number };
  onPress: () => void;
}

/**
 * A closed button loses the colour of its kind and takes fainter ink, besides ignoring presses.
 * The touch area reaches 4 points beyond it above and below.
 */
function GameButton(props: GameButtonProps) {
  const { label, kind = 'ghost', isOpen = true, height, text, onPress } = props;
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={!isOpen}
      hitSlop={{ top: 4, bottom: 4 }}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { height },
        isOpen ? styles[kind] : styles.closed,
        pressed && styles.pressed,
      ]}
    >
      <Text numberOfLines={1} ink={isOpen ? 'ink' : 'faint'} style={[styles.label, text]}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corners.card,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  primary: given({ backgroundColor: 'rgba(222,205,167,0.86)' }),
  warm: given({ backgroundColor: 'rgba(235,214,175,0.62)' }),
  ghost: given({ backgroundColor: 'rgba(255,255,255,0.72)' }),
  closed: given({ backgroundColor: 'rgba(220,220,220,0.35)' }),
  pressed: { opacity: 0.86 },
  label: { fontWeight: '700' },
});
