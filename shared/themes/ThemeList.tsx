import type { ComponentProps } from 'react';
import { ListPage } from '@/core/kit/page/ListPage';
import { idOfTheme, type ThemePreviewRecord } from './records';
import { QuietTheme, ThemePreview } from './ThemePreview';

type ThemeListProps = Pick<
  ComponentProps<typeof ListPage<ThemePreviewRecord>>,
  'load' | 'header' | 'empty' | 'endThreshold' | 'refreshMs'
>;

/** A page of themes, each of which can be opened. */
export const ThemeList = (props: ThemeListProps) => (
  <ListPage
    {...props}
    idOf={idOfTheme}
    quiet={<QuietTheme />}
    renderItem={({ item }) => <ThemePreview theme={item} />}
  />
);
