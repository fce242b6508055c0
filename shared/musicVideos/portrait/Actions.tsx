/*
 * Draws the row of like, share and comment buttons for an upright video and passes each tap to the
 * caller. Counts and the liked state are read from the record, so a tap shows only once the caller
 * hands in a changed one. Each button is an Action, which draws icon and count in one colour and
 * joins label and count for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { given } from '@/core/kit/given';
import { glow } from '@/core/kit/glow';
import { Icon, type IconName } from '@/core/kit/Icon';
import { switched } from '@/core/kit/marked';
import { Pressable } from '@/core/kit/Pressable';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space, TOUCH } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import type { MusicVideoRecord } from '../records';
import { shortCount } from '../rules';
import { portraitTexts } from '../texts';

interface ActionsProps {
  /**
   * While undefined, the buttons still stand: no like is marked, and the counts are made from 0.
   */
  video: MusicVideoRecord | undefined;
  onLike: () => void;
  onShare: () => void;
  onComments: () => void;
}

/** Buttons for a thumb up, sharing and comments. */
export function Actions({ video, onLike, onShare, onComments }: ActionsProps) {
  const t = useTexts(portraitTexts);
  // The comment sheet passes the same flag to its message board, so button and board go together.
  const hasBoard = useAppState((state) => state.message_part_visible);
  // Compared with true, so a missing field gives false. The like button thus hands Action a
  // definite state, while share and comments leave isPressed out.
  const isLiked = video?.in_favorites === true;
  return (
    <View style={styles.actions}>
      <Action
        icon="thumbUp"
        label={t.like}
        isPressed={isLiked}
        count={shortCount(video?.favorite_count ?? 0)}
        onPress={onLike}
      />
      <Action icon="share" label={t.share} onPress={onShare} />
      {hasBoard && (
        <Action
          icon="comment"
          label={t.comments}
          count={shortCount(video?.message_count ?? 0)}
          onPress={onComments}
        />
      )}
    </View>
  );
}

interface ActionProps {
  icon: IconName;
  label: string;
  count?: string;
  isPressed?: boolean;
  onPress: () => void;
}

function Action({ icon, label, count, isPressed, onPress }: ActionProps) {
  const color = isPressed ? red : colors.paper;
  // The filter drops a missing or empty count: a label Like with the count 12 is read as Like 12,
  // and share as its label alone. The visible count follows the same test, so an empty string
  // draws no Text.
  return (
    <Pressable
      role="button"
      aria-label={[label, count].filter(Boolean).join(' ')}
      {...switched(isPressed)}
      onPress={onPress}
      style={({ pressed }) => [styles.action, pressed && styles.pressed]}
    >
      <Icon name={icon} size={sized(25)} color={color} filled={isPressed} />
      {count ? (
        <Text look="caption" style={[styles.count, { color }]}>
          {count}
        </Text>
      ) : null}
    </Pressable>
  );
}

/**
 * Read only when an Action renders, by which time the module has run, so it can stand below the
 * function.
 */
const red = given('#ff5a4e');

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignSelf: 'flex-end' },
  action: {
    minWidth: sized(TOUCH),
    height: sized(TOUCH),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space[4],
  },
  count: given({ fontWeight: '600', ...glow('rgba(0,0,0,0.4)', 3) }),
  pressed: { opacity: 0.6 },
});
