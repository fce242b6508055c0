import { use, useLayoutEffect } from 'react';

import { usePublish } from '@/core/navigation/channel';
import { RowContext } from '@/core/navigation/row';

import { Text, type TextProps } from './Text';

/**
 * The name of what a page shows, which is also the window's title. It is the page's first heading,
 * unless a header stands above it.
 */
export function PageTitle(props: TextProps) {
  const publish = usePublish();
  const { header, title, isTitledByPage } = use(RowContext);
  const isFirst = !header || !(title || isTitledByPage);
  const name = [props.children]
    .flat()
    .filter((part) => typeof part === 'string')
    .join('');
  useLayoutEffect(() => {
    publish({ name });
    return () => publish({ name: undefined });
  }, [name, publish]);
  return <Text role="heading" {...{ 'aria-level': isFirst ? 1 : 2 }} {...props} />;
}
