import { StyleSheet, View } from 'react-native';
import { Artwork } from '@/core/kit/Artwork';
import { ModalDialog } from '@/core/kit/ModalDialog';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import type { Question } from './questions';

interface SceneQuestionProps {
  question: Question;
  /** Width of the scene, by which the picture is sized. */
  width: number;
  onClose: () => void;
}

/** What a touched thing asks. It stays until a button is pressed. */
export function SceneQuestion({ question, width, onClose }: SceneQuestionProps) {
  const { title, message = ['', '', ''], cancel, confirm, picture, pictureSize } = question;
  const t = useTexts({ title, message, cancel, confirm });
  const [across, down] = pictureSize ?? [0, 0];
  return (
    <ModalDialog
      visible
      title={t.title}
      message={picture === undefined ? t.message : undefined}
      cancelText={t.cancel}
      confirmText={t.confirm}
      onCancelPressed={onClose}
      onConfirmPressed={() => {
        onClose();
        question.onConfirm();
      }}
    >
      {picture !== undefined && (
        <View style={styles.content}>
          <Artwork source={picture} style={{ width: across * width, height: down * width }} />
          {t.message !== '' && (
            <Text look="note" numberOfLines={3} style={styles.message}>
              {t.message}
            </Text>
          )}
        </View>
      )}
    </ModalDialog>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: space[8],
    marginTop: space[12],
    paddingHorizontal: space[24],
  },
  message: { textAlign: 'center' },
});
