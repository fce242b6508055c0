import { useAct, whileLoading } from '@/core/acting';
import { act, type Acted } from '@/core/acting/act';
import { announcer } from '@/core/kit/announcer';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { showAlert, showToast } from '@/core/kit/overlay';
import { useList } from '@/core/loading';
import { getState } from '@/core/state';
import { localized } from '@/core/state/language';
import { compareVersion } from '@/shared/versions/rules';
import {
  idOfResource,
  readResource,
  readShopItem,
  type SpaceItemRecord,
  type SpaceShopItemRecord,
} from './shopRecords';
import { messages } from './shopTexts';

const TOAST_MS = 2000;
const MY_ROOM = 'my_room';
const PAGE = { limit: 9 };

const { words, say } = announcer(messages);

function askToSignIn() {
  const { title, notLogin: message, nextTime: notNow, loginText: signIn } = words();
  return askForLogin({ title, message, notNow, signIn });
}

/** Says that something went wrong in a way that has no words of its own. */
const sayUnknown = ({ outcome, code }: Acted<string>) =>
  say(`${words().unknownError}[${outcome === 'refused' ? code : -1}]`);

/** The shop's shelf, and what the listener has taken from it. */
export function useWorldShop() {
  const shelf = useList({
    request: { path: ['space_shop_item'], query: PAGE },
    read: readShopItem,
    idOf: ({ id }) => id,
  });
  const mine = useList({
    request: { path: ['space_my_resource'], query: PAGE },
    read: readResource,
    idOf: idOfResource,
  });
  const { run } = useAct();

  const markOwned = (id: number) =>
    shelf.change((entries) =>
      entries.map((entry) => (entry.id === id ? { ...entry, has_owned: true } : entry)),
    );

  async function getForFree({ id, item }: SpaceShopItemRecord) {
    if (getState().my_profile.id === -1) return askToSignIn();
    const { title, getForFreeText, cancel, freeGet, gettingForFreeText } = words();
    const message = getForFreeText.replace('{text}', () =>
      localized(item, 'name', getState().current_language),
    );
    if ((await showAlert({ title, message, buttons: [cancel, freeGet] })) !== 1) return undefined;

    const taken = await run(() =>
      whileLoading(gettingForFreeText, () =>
        act(
          { path: ['space_shop_item', 'get_for_free', id], success: 'code' },
          { success: 'taken', 40001: 'gone', notLogin: 40002, 40003: 'owned' },
        ),
      ),
    );
    if (!taken) return undefined;
    if (taken.outcome === 'taken' || taken.outcome === 'owned') markOwned(id);
    if (taken.outcome === 'taken') return showToast(words().gettingSuccessfully, TOAST_MS);
    if (taken.outcome === 'owned') return say(words().hasOwned);
    if (taken.outcome === 'gone') return say(words().notFindShopItem);
    if (taken.outcome === 'notLogin') return askToSignIn();
    return sayUnknown(taken);
  }

  async function use(item: SpaceItemRecord) {
    const { version } = getState();
    if (compareVersion(version, item.minimum_version || '0.0.0') === 1)
      return say(words().upgradeTip);
    if (item.can_use_in !== MY_ROOM) return undefined;

    const body = { item_key: item.space_key, item_config: item.configs };
    const used = await run(() =>
      whileLoading(words().applying, () =>
        act(
          { path: ['my_room_config', 'update_item_config'], body, success: 'code' },
          { success: 'used', notLogin: 40001, 40002: 'keyless' },
        ),
      ),
    );
    if (!used) return undefined;
    if (used.outcome === 'used') return showToast(words().applySuccessfully, TOAST_MS);
    if (used.outcome === 'notLogin') return say(words().notLogin);
    if (used.outcome === 'keyless') return say(words().notIncludeItemKey);
    return sayUnknown(used);
  }

  return { shelf, mine, getForFree, use, buy: () => say(words().upgradeTip) };
}
