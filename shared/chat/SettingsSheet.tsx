import { Button } from '@/core/kit/Button';
import { Icon } from '@/core/kit/Icon';
import { Row, Rows } from '@/core/kit/Rows';
import { Sheet } from '@/core/kit/Sheet';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { dispatch, useAppState } from '@/core/state';
import { setChatYinyinSelectedModelId } from '@/core/state/actions';
import { textsNow, useTexts } from '@/core/state/language';
import type { useChat } from './Chat';
import { agreesToClear } from './agreesToClear';
import { chosenModel, YINYIN_MODELS } from './models';
import { chatTexts, settingsTexts } from './texts';

interface SettingsSheetProps {
  visible: boolean;
  onClose: () => void;
  chat: ReturnType<typeof useChat>;
  /** Called when the conversation has gone from the device. */
  onCleared: () => void;
}

/** Begins the conversation anew, and chooses which language model answers. */
export function SettingsSheet({ visible, onClose, chat, onCleared }: SettingsSheetProps) {
  const t = useTexts(settingsTexts);
  const { close } = useTexts(chatTexts);
  const chosen = useAppState((state) => chosenModel(state.chat_yinyin_selected_model_id).id);

  async function clear() {
    const { clearTitle: title, clearNote: message } = textsNow(settingsTexts);
    if (!(await agreesToClear({ title, message })) || !(await chat.clear())) return;
    onCleared();
    onClose();
  }

  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={t.optionsTitle}
      height="85%"
      buttons={<Button label={close} onPress={onClose} testID="yinyin-options-close" />}
    >
      <Text look="note" ink="soft">
        {t.historyNote}
      </Text>
      <Rows>
        <Row
          icon="comment"
          label={t.newChat}
          onPress={chat.isReady ? () => void clear() : undefined}
          testID="yinyin-clear"
        />
      </Rows>
      <Text look="heading" role="heading">
        {t.engineTitle}
      </Text>
      <Text look="note" ink="soft">
        {t.engineNote}
      </Text>
      <Rows role="radiogroup">
        {YINYIN_MODELS.map(({ id, label }, index) => (
          <Row
            key={id}
            label={index === 0 ? `${label} · ${t.defaultModel}` : label}
            isChosen={id === chosen}
            ink={id === chosen ? 'leaf' : chat.isAnswering ? 'faint' : undefined}
            onPress={
              chat.isAnswering ? undefined : () => dispatch(setChatYinyinSelectedModelId(id))
            }
            end={id === chosen ? <Icon name="check" color={colors.leafInk} /> : <></>}
          />
        ))}
      </Rows>
    </Sheet>
  );
}
