import { use } from 'react';
import { IconButton } from '@/core/kit/IconButton';
import { scale } from '@/core/kit/scale';
import { colors } from '@/core/kit/theme';
import { usePageExtras, usePublished } from '@/core/navigation';
import { RowContext } from '@/core/navigation/row';
import { useTexts } from '@/core/state/language';
import type { ContentKind } from '@/shared/sharing/kinds';
import { texts } from '@/shared/sharing/texts';
import { useShareMenu } from './useShareMenu';

/**
 * The header's share button. It shares the record that the page has published under the name of its
 * kind.
 */
export default function ShareHeaderRight() {
  const { kind = 'article' } = usePageExtras<{ kind: ContentKind }>();
  const record = usePublished<object>(kind);
  const { showMenu, menu } = useShareMenu(kind, record);
  const { share } = useTexts(texts);
  const isDark = use(RowContext).header?.tint === 'white';
  return (
    <>
      <IconButton
        icon="share"
        size={19}
        color={isDark ? colors.paper : colors.inkSoft}
        label={share}
        onPress={showMenu}
        disabled={!record}
        style={{ paddingHorizontal: scale(15), paddingVertical: scale(10) }}
      />
      {menu}
    </>
  );
}
