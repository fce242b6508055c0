import { useState } from 'react';
import { emit } from '@/core/events';
import { Button } from '@/core/kit/Button';
import { openSignIn } from '@/core/kit/LoginPrompt';
import { showAlert } from '@/core/kit/overlay';
import { ListPage } from '@/core/kit/page/ListPage';
import { SwipeItem } from '@/core/kit/SwipeItem';
import { colors } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { idOfTask, type CompositionTaskRecord } from './records';
import { QuietTask, TaskLine } from './TaskLine';
import { taskTexts, worksTexts } from './texts';
import { useWorks } from './useWorks';

/** Keeps the tabs around the list from turning while a row is swiped. */
const holdTabs = (isSwiping: boolean) =>
  emit('onSetZivraMuseTopTabs', { swipeEnabled: !isSwiping });

/** The listener's own pieces, each to be played, or to be swiped aside and deleted. */
export default function MyWork() {
  const t = useTexts(worksTexts);
  const { unnamed } = useTexts(taskTexts);
  const isGuest = useAppState((state) => state.my_profile.id === -1);
  const { works, remove, check } = useWorks();
  const [openId, setOpenId] = useState<number>();
  const nameOf = (task: CompositionTaskRecord) => task.audio_name || unnamed;

  async function askToDelete(task: CompositionTaskRecord) {
    const answer = await showAlert({
      title: t.title,
      message: t.ask.replace('{text}', () => nameOf(task)),
      buttons: [t.cancel, { text: t.confirm, color: colors.seal, bold: true }],
    });
    if (answer !== 1) return;
    setOpenId(undefined);
    remove(task);
  }

  return (
    <ListPage
      load={works}
      idOf={idOfTask}
      quiet={<QuietTask />}
      gap={12}
      renderItem={({ item }) => (
        <SwipeItem
          isOpen={openId === item.task_id}
          onChange={(isOpen) =>
            setOpenId((held) => {
              if (isOpen) return item.task_id;
              return held === item.task_id ? undefined : held;
            })
          }
          onSwiping={holdTabs}
          action={t.delete}
          hint={nameOf(item)}
          onAction={() => void askToDelete(item)}
        >
          <TaskLine task={item} onPlay={() => check(item)} />
        </SwipeItem>
      )}
      empty={`${t.empty}\n${t.tip}`}
      emptyAction={isGuest && <Button label={t.signIn} onPress={openSignIn} />}
      words={{ retry: t.retry }}
    />
  );
}
