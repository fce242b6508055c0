import type { ReactNode } from 'react';

import { useClosesWithPage } from '@/core/navigation/belonging';

import { Backdrop, spoken } from './Backdrop';
import { DialogBox } from './DialogBox';
import { Layer } from './Layer';
import { colors } from './theme';

type ModalDialogProps = {
  visible: boolean;
  title?: string;
  message?: string;
  /** A view in place of, or below, the message. */
  children?: ReactNode;
  /** Label of the cancelling button, which isn't drawn without one. */
  cancelText?: string;
  confirmText?: string;
  confirmColor?: string;
  onCancelPressed?: () => void;
  onConfirmPressed?: () => void;
  /** Called by a touch outside of the dialog; left out, such a touch does nothing. */
  onDismiss?: () => void;
  closeOnBackKey?: boolean;
};

/** A dialog that shows what its screen's state says and only reports what was pressed. */
export function ModalDialog({
  visible,
  cancelText,
  confirmText,
  confirmColor = colors.leaf,
  onCancelPressed,
  onConfirmPressed,
  onDismiss,
  closeOnBackKey = false,
  ...box
}: ModalDialogProps) {
  useClosesWithPage(visible, onDismiss);
  if (!visible) return null;
  const buttons = [
    { text: cancelText, press: onCancelPressed },
    { text: confirmText, color: confirmColor, bold: true, press: onConfirmPressed },
  ].flatMap(({ text, ...button }) => (text ? [{ ...button, text }] : []));
  return (
    <Layer>
      <Backdrop
        label={spoken(box.title, box.message)}
        onTouchOutside={onDismiss}
        onBack={closeOnBackKey ? onDismiss : undefined}
        onEscape={onDismiss}
      >
        <DialogBox {...box} buttons={buttons} onPress={(index) => buttons[index]?.press?.()} />
      </Backdrop>
    </Layer>
  );
}
