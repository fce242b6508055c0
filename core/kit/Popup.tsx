import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useClosesWithPage } from '@/core/navigation/belonging';

import { Backdrop } from './Backdrop';
import { Layer } from './Layer';

type PopupProps = {
  visible: boolean;
  /** A touch outside or the back key asks for this; leave it out to keep the popup open. */
  onClose?: () => void;
  /** For popups that the back key closes differently from a touch outside, or not at all. */
  onBack?: () => void;
  /** Whether it is still open after a page that covered its own; usually that closes it. */
  staysOpen?: boolean;
  children: ReactNode;
  color?: string;
  label?: string;
  style?: StyleProp<ViewStyle>;
};

/** A full-window layer for menus and sheets of a screen; alerts and toasts still show above it. */
export function Popup({
  visible,
  onClose,
  onBack = onClose,
  staysOpen = false,
  color = 'transparent',
  children,
  ...rest
}: PopupProps) {
  useClosesWithPage(visible && !staysOpen, onClose);
  if (!visible) return null;
  return (
    <Layer>
      <Backdrop {...rest} color={color} onTouchOutside={onClose} onBack={onBack}>
        {children}
      </Backdrop>
    </Layer>
  );
}
