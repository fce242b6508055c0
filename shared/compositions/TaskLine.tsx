import { StyleSheet, View } from 'react-native';
import { formatDuration } from '@/core/kit/formatters';
import { given } from '@/core/kit/given';
import { Icon } from '@/core/kit/Icon';
import { Quiet } from '@/core/kit/page/Quiet';
import { Pressable } from '@/core/kit/Pressable';
import { readableInk } from '@/core/kit/readableInk';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, levels, space, TOUCH } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { togglePiece, useIsPlaying, type Composer } from './play';
import { statuses, type CompositionTaskRecord } from './records';
import { restTime } from './rules';
import { statusTexts, taskTexts, unitTexts } from './texts';

/** The shape of a piece while the list loads. */
export const QuietTask = () => <Quiet style={[levels.card, styles.line]} words={styles.words} />;

interface TaskLineProps {
  task: CompositionTaskRecord;
  composer?: Composer;
  /** Called when the piece is to be heard, whether or not its sound can be had. */
  onPlay?: () => void;
}

/** A piece with how far it is. Once it stands, it can be played. */
export function TaskLine({ task, composer = 'zivraMuse', onPlay }: TaskLineProps) {
  const t = useTexts(taskTexts);
  const units = useTexts(unitTexts);
  const { task_status, audio_name, input_text, before_count } = task;
  const waits = task_status === statuses.waiting && before_count > 0;
  return (
    <View style={styles.line}>
      <View style={styles.words}>
        <View style={styles.top}>
          <Text look="body" numberOfLines={1} style={styles.name}>
            {audio_name || t.unnamed}
          </Text>
          <Status status={task_status} />
        </View>
        <Text look="note" ink="faint" numberOfLines={1}>
          {input_text}
        </Text>
      </View>
      {waits && (
        <Text look="note" ink="soft">
          {t.estimate + restTime(before_count, units)}
        </Text>
      )}
      {task_status === statuses.done && (
        <PlayButton task={task} composer={composer} onPlay={onPlay} />
      )}
    </View>
  );
}

function Status({ status }: { status: number }) {
  const label = useTexts(statusTexts)[status as keyof typeof statusTexts];
  const color = inks[status];
  if (!label || !color) return null;
  return (
    <Text look="caption" style={[styles.status, { color, borderColor: color }]}>
      {label}
    </Text>
  );
}

function PlayButton({ task, composer, onPlay }: TaskLineProps & { composer: Composer }) {
  const t = useTexts(taskTexts);
  const isPlaying = useIsPlaying(task);
  return (
    <Pressable
      role="button"
      aria-label={`${isPlaying ? t.pause : t.play} ${task.audio_name}`}
      onPress={() => {
        togglePiece(task, composer);
        if (!isPlaying) onPlay?.();
      }}
      style={({ pressed }) => [styles.play, pressed && styles.pressed]}
    >
      <Icon name={isPlaying ? 'pause' : 'play'} size={sized(22)} color={colors.leafInk} filled />
      <Text look="caption" ink="faint">
        {formatDuration(task.duration)}
      </Text>
    </Pressable>
  );
}

const inks = given(['#687068', '#ffb314', '#d90909', '#85bf6a']).map((color) => readableInk(color));

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    minHeight: sized(76),
    paddingVertical: space[12],
    paddingHorizontal: space[16],
  },
  words: { flex: 1, minWidth: 0, gap: space[4] },
  top: { flexDirection: 'row', alignItems: 'center', gap: space[8] },
  name: { flexShrink: 1, fontWeight: '600' },
  status: {
    flexShrink: 0,
    paddingHorizontal: space[4],
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: corners.small,
  },
  play: { minWidth: sized(TOUCH), minHeight: sized(TOUCH), alignItems: 'center', gap: space[4] },
  pressed: { opacity: 0.5 },
});
