import type { TextProps } from 'react-native';
import { Text } from '@/core/kit/Text';
import type { Look } from '@/core/kit/theme';
import { localized, useLanguage, useTexts } from '@/core/state/language';
import type { ArticleCard } from './records';
import { lockTexts } from './texts';

interface LockedTitleProps extends Pick<TextProps, 'numberOfLines' | 'style'> {
  article: ArticleCard;
  look: Look;
}

/** An article's title. A sign before it says whether it takes a membership or a purchase. */
export function LockedTitle({ article, ...text }: LockedTitleProps) {
  const language = useLanguage();
  const t = useTexts(lockTexts);
  const lock = { 1: t.members, 2: t.paid }[article.unlock_mode];
  return (
    <Text {...text}>
      {lock && (
        <Text ink="brass" style={bold}>
          {lock}
        </Text>
      )}
      {localized(article, 'title', language)}
    </Text>
  );
}

const bold = { fontWeight: 'bold' } as const;
