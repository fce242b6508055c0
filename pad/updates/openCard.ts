import { showAlert } from '@/core/kit/overlay';
import { openRoute } from '@/core/navigation';
import { getState } from '@/core/state';
import { textsNow } from '@/core/state/language';
import { kindNamed } from '@/shared/content/kinds';
import { openNamedContent } from '@/shared/content/openContent';
import type { TodaySubItemRecord } from './records';
import { texts } from './texts';

type Leading = Pick<TodaySubItemRecord, 'content_type' | 'open_content_params'>;

/** A game of the server that no app has; its cards are there to be looked at. */
const SHOWPIECE = 'ZizerorudAder';

function openService(name: unknown) {
  if (name === 'Temple') openRoute('Temple');
  else if (name === 'ChatYinyin' && getState().chat_yinyin_visible) openRoute('ChatYinyin');
  else return false;
  return true;
}

function open({ content_type: type, open_content_params: params = {} }: Leading) {
  if (type === 'Service') return openService(params.name);
  if (type === 'Game') return params.name === SHOWPIECE;
  return kindNamed(type) !== undefined && openNamedContent(type, params);
}

/** Opens what a card of the edition leads to, or says that this app can't. */
export async function openCard(card: Leading) {
  if (open(card)) return;
  const { title, notSupported: message, button } = textsNow(texts);
  await showAlert({ title, message, buttons: [button] });
}
