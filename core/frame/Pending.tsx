import { useRoute } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { SignInFirst } from '@/core/kit/LoginPrompt';
import { Page } from '@/core/kit/page/Page';
import { Failed, Notice, Waiting } from '@/core/kit/page/states';
import { textsFor, useLanguage, useTexts } from '@/core/state/language';
import { askAhead } from '@/core/loading/ahead';
import { readParams } from '@/core/navigation/params';
import { RowContext } from '@/core/navigation/row';
import type { Lazy, PendingProps } from '@/core/navigation/table';
import { useLazy } from '@/core/navigation/useLazy';
import { texts } from './texts';

/**
 * Stands in place of a page that can't be drawn: it is loading, has failed, or isn't in this
 * version.
 */
export const Pending = ({ row, reason, retry }: PendingProps) => {
  const words = useTexts(texts);
  const { opening, asks, params: kinds } = use(RowContext);
  const { component: Opening } = useLazy(opening as Lazy | undefined);
  const { params } = useRoute();
  const ask = useEffectEvent(() => {
    const given = readParams(kinds, params ?? {});
    if (asks) askAhead(asks(Number(given.id), given));
  });
  useEffect(() => {
    if (reason === 'loading') ask();
  }, [reason]);
  if (reason === 'loading' && Opening) return <Opening />;
  return (
    <Page>
      {reason === 'loading' && <Waiting />}
      {reason === 'failed' && <Failed isList retry={retry} />}
      {reason === 'broken' && <Failed isList retry={retry} label={words.broken} />}
      {reason === 'signedOut' && <SignInFirst />}
      {reason === 'unbuilt' && <NameOnly row={row} />}
    </Page>
  );
};

/** What a route shows until its page is built. */
function NameOnly({ row }: Pick<PendingProps, 'row'>) {
  const { name } = useRoute();
  const { title } = textsFor({ title: row.title ?? [name, name, name] }, useLanguage());
  return <Notice picture="welcome" text={title} isHeading />;
}
