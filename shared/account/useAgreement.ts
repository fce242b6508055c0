import { useState } from 'react';
import { info } from '@/core/device/info';
import { given } from '@/core/kit/given';
import { showToast } from '@/core/kit/overlay';
import { sized } from '@/core/kit/sized';
import { getState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { agreementTexts } from './texts';

const REMINDER_MS = 1500;

const reminderStyle = given({
  borderRadius: sized(60),
  backgroundColor: 'rgba(0,0,0,0.7)',
  ...(info.layout === 'tablet' && { left: 50 }),
});

/** Whether the listener accepts the service agreement, which every way into an account asks first. */
export function useAgreement() {
  const [isAccepted, setAccepted] = useState(() => getState().default_check_agreement);
  const [reminders, setReminders] = useState(0);
  const { reminder } = useTexts(agreementTexts);

  return {
    isAccepted,
    toggle: () => setAccepted(!isAccepted),
    /** How often the listener was reminded to accept. */
    reminders,
    /** Answers whether it is accepted; if not, the listener is reminded. */
    check() {
      if (!isAccepted) {
        showToast(reminder, REMINDER_MS, { place: 'top', style: reminderStyle });
        setReminders((count) => count + 1);
      }
      return isAccepted;
    },
  };
}

export type Agreement = ReturnType<typeof useAgreement>;
