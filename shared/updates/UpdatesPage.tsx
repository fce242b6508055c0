import { useState, type ReactNode } from 'react';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { ListPage } from '@/core/kit/page/ListPage';
import { Popup } from '@/core/kit/Popup';
import { colors } from '@/core/kit/theme';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { MessageSheet } from '@/shared/messages/MessageSheet';
import { boards } from '@/shared/messages/records';
import { useMessageBoard } from '@/shared/messages/useMessageBoard';
import { texts } from './texts';
import { UpdateCard } from './UpdateCard';
import { idOf, useUpdates } from './useUpdates';

const board = { ...boards.update, removesAtOnce: true };

/** The feed of official updates. Phones draw the listener's skin behind it. */
export function UpdatesPage({ behind }: { behind?: ReactNode }) {
  const t = useTexts(texts);
  const { updates, like, asksToSignIn, closeQuestion } = useUpdates();
  const hasBoards = useAppState((state) => state.message_part_visible);
  const [discussed, setDiscussed] = useState<number>();
  const [isQuestionOpen, setQuestionOpen] = useState(false);
  const messages = useMessageBoard(board, discussed, !hasBoards);
  return (
    <>
      <ListPage
        load={updates}
        idOf={idOf}
        gap={0}
        behind={behind}
        empty={t.none}
        words={{ failed: t.failed }}
        renderItem={({ item, index }) => (
          <UpdateCard
            update={item}
            isLast={index === updates.items.length - 1}
            onLike={() => like(item)}
            onDiscuss={hasBoards ? () => setDiscussed(item.update_id) : undefined}
          />
        )}
      />
      <Popup
        visible={hasBoards && discussed !== undefined}
        onClose={() => setDiscussed(undefined)}
        color={colors.veil}
        label={t.board}
      >
        <MessageSheet
          board={messages}
          hasAskTitle={false}
          onClose={() => setDiscussed(undefined)}
          askToSignIn={() => setQuestionOpen(true)}
        />
      </Popup>
      <LoginDialog
        visible={asksToSignIn || isQuestionOpen}
        closeOnBackKey={false}
        onClose={() => {
          closeQuestion();
          setQuestionOpen(false);
        }}
      />
    </>
  );
}

/** As tablets show it. */
export default function Updates() {
  return <UpdatesPage />;
}
