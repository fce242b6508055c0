import { useWindowDimensions, type TextStyle } from 'react-native';

import { info } from '@/core/device/info';
import { useAppState } from '@/core/state';

import { chooseHeaderTitle, type HeaderTitles } from './headerTitle';
import { scale } from './scale';
import { PlainText, Text } from './Text';

type PageHeaderProps = HeaderTitles & {
  color?: string;
  /** Has an effect on phones only. */
  fontWeight?: TextStyle['fontWeight'];
  /**
   * True when the header holds only the arrow back beside the title, which then gets more room on
   * phones.
   */
  isAlone?: boolean;
};

const phoneFontSize = scale(info.os === 'ios' ? 18 : 17.3);

const firstLevel = { 'aria-level': 1 };

/** The title in the middle of a stack screen's header. */
export function PageHeader({
  color = 'black',
  fontWeight = 'bold',
  isAlone = false,
  ...titles
}: PageHeaderProps) {
  const text = chooseHeaderTitle(
    titles,
    useAppState((state) => state.current_language),
  );
  const { width } = useWindowDimensions();
  if (!text) return null;

  if (info.layout === 'tablet') {
    return (
      <PlainText
        role="heading"
        {...firstLevel}
        numberOfLines={1}
        style={{ fontSize: 18, fontWeight: '700', color }}
      >
        {text}
      </PlainText>
    );
  }
  return (
    <Text
      role="heading"
      {...firstLevel}
      numberOfLines={1}
      style={{
        width: width - scale(isAlone ? 100 : 180),
        fontSize: phoneFontSize,
        fontWeight,
        color,
        textAlign: 'center',
      }}
    >
      {text}
    </Text>
  );
}
