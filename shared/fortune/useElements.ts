import { useState } from 'react';
import { readElements } from './baziReading';
import { firstReading } from './tallies';
import { useBirth } from './useBirth';

/** A birth, and the elements around it once they were asked for. */
export function useElements() {
  const birth = useBirth();
  const [reading, setReading] = useState(firstReading);
  return {
    ...birth,
    reading,
    generateWuXingImage: () => setReading(readElements(birth.birthDate, birth.hourSlot)),
  };
}

export type Elements = ReturnType<typeof useElements>;
