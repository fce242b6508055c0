import { Backdrop } from '@/core/kit/Backdrop';
import { DialogBox } from '@/core/kit/DialogBox';
import { colors } from '@/core/kit/theme';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import type { UpgradeTexts } from './records';
import { offerTexts } from './texts';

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
  const t = useTexts(offerTexts);
  const message = localized(texts, 'message', language) || t.message;
  const buttons = [
    ...(onCancel
      ? [{ text: localized(texts, 'cancel_text', language) || t.later, press: onCancel }]
      : []),
    {
      text: localized(texts, 'confirm_text', language) || t.upgrade,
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
