import { Backdrop } from '@/core/kit/Backdrop';
import { DialogBox } from '@/core/kit/DialogBox';
import { colors } from '@/core/kit/theme';
import { localized, useLanguage } from '@/core/state/language';
import type { UpgradeTexts } from './records';

interface UpgradeAlertProps {
  texts: UpgradeTexts;
  onConfirm: () => void;
  /**
   * Left out when the newer version is required, so that there is no button to go on without it.
   */
  onCancel?: () => void;
}

export function UpgradeAlert({ texts, onConfirm, onCancel }: UpgradeAlertProps) {
  const language = useLanguage();
  const [message, cancelText, confirmText] = ['message', 'cancel_text', 'confirm_text'].map(
    (name) => localized(texts, name, language),
  );
  const buttons = [
    ...(onCancel ? [{ text: cancelText!, press: onCancel }] : []),
    {
      text: confirmText!,
      bold: true,
      color: texts.confirm_button_color || colors.leafInk,
      press: onConfirm,
    },
  ];
  return (
    <Backdrop label={message}>
      <DialogBox message={message} buttons={buttons} onPress={(index) => buttons[index]!.press()} />
    </Backdrop>
  );
}
