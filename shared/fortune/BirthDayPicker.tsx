import { DatePicker } from '@/core/kit/wheel/DatePicker';
import { FIRST_YEAR, LAST_YEAR } from './calendar';
import type { Birth } from './useBirth';

interface BirthDayPickerProps {
  birth: Birth;
  title: string;
  visible: boolean;
  onClose: () => void;
}

/** Chooses the day of a birth, as far back as the calendar reaches. */
export const BirthDayPicker = ({ birth, ...sheet }: BirthDayPickerProps) => (
  <DatePicker
    {...sheet}
    day={birth.birthDate}
    firstYear={FIRST_YEAR}
    lastYear={LAST_YEAR}
    onConfirm={birth.setBirthDate}
  />
);
