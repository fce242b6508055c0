import type { Ref } from 'react';
import { Drawing, type DrawingHandle } from '@/core/device/drawing';
import { textsFor, useLanguage } from '@/core/state/language';
import { CARD, drawCard } from './artwork';
import { occasionFor, type CardDraft } from './draft';

interface CardArtworkProps {
  draft: CardDraft;
  trackTitle?: string;
  width: number;
  /** Leaves out what can't be read on a small card. */
  isSmall?: boolean;
  ref?: Ref<DrawingHandle>;
}

/** A card as it will be given away. */
export function CardArtwork({ draft, trackTitle, width, isSmall, ref }: CardArtworkProps) {
  const language = useLanguage();
  const { titles } = occasionFor(draft.occasionId);
  return (
    <Drawing
      ref={ref}
      svg={drawCard(draft, language, trackTitle, isSmall)}
      units={CARD}
      width={width}
      label={textsFor({ titles }, language).titles}
    />
  );
}
