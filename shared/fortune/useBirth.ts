/*
 * Holds the day and hour slot picked for a birth, starting from today and the midnight slot, until
 * a screen asks for its reading.
 */
import { useState } from 'react';
import { readDay } from '@/core/dates';
import { today } from '@/core/device/clock';
import { showActionSheet } from '@/core/kit/overlay';
import { useTexts } from '@/core/state/language';
import { hourSlots } from './slots';

/**
 * Keyed by slot number, so `Object.values` returns the labels in the order of `hourSlots`.
 */
const rows = Object.fromEntries(hourSlots.entries());

/** The day and the hours of a birth, which the listener chooses. */
export function useBirth() {
  const [birthDate, setBirthDate] = useState(() => readDay(today()));
  const [hourSlot, setHourSlot] = useState(0);
  const slotLabels = Object.values(useTexts(rows));
  return {
    birthDate,
    setBirthDate,
    hourSlot,
    hourText: slotLabels[hourSlot]!,
    async onSelectHour() {
      const chosen = await showActionSheet({ items: slotLabels, selected: hourSlot });
      // A negative answer leaves the slot unchanged.
      if (chosen >= 0) setHourSlot(chosen);
    },
  };
}

export type Birth = ReturnType<typeof useBirth>;
