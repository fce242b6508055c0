import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAct } from '@/core/acting';
import { act } from '@/core/acting/act';
import { announcer } from '@/core/kit/announcer';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { askForLogin, LoginDialog } from '@/core/kit/LoginPrompt';
import { sized } from '@/core/kit/sized';
import { colors } from '@/core/kit/theme';
import { isSignedIn } from '@/core/session';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import type { ProductRecord } from '@/shared/products/records';
import { texts, wishTexts } from './texts';

const { words, say } = announcer(wishTexts);

const addWish = (product_key: string) =>
  act(
    {
      path: ['wishlist'],
      body: { product_key },
      success: ({ wishlist_id }) => typeof wishlist_id === 'number',
    },
    { success: 'added', notLogin: 81105, 91001: 'noKey', 91002: 'noProduct' },
  );

const removeWish = (id: number) =>
  act(
    { method: 'DELETE', path: ['wishlist', id], success: 'status' },
    { success: 'gone', 404: 'gone', notLogin: 81105 },
  );

interface WishButtonProps {
  product: ProductRecord;
  onChange: (to: (product: ProductRecord) => ProductRecord) => void;
}

/** Puts the product on the listener's wish list, or takes it off. */
export function WishButton({ product: { in_wishlist, wishlist_id }, onChange }: WishButtonProps) {
  const t = useTexts(texts);
  const isUser = useAppState((state) => state.my_profile.id >= 0);
  const isWished = isUser && in_wishlist;
  const { run, isBusy } = useAct();
  const [asksToSignIn, setAsksToSignIn] = useState(false);

  async function add() {
    if (!isSignedIn()) return setAsksToSignIn(true);
    const answer = await run(() => addWish('tolvane'));
    if (!answer) return;
    const { outcome, code, reply } = answer;
    if (outcome === 'notLogin') return setAsksToSignIn(true);
    if (outcome === 'neverSent' || outcome === 'unknown') return;
    if (outcome === 'added') {
      const id = Number(reply.wishlist_id);
      onChange((product) => ({ ...product, in_wishlist: true, wishlist_id: id }));
    }
    const message = words()[outcome];
    await say(outcome === 'refused' ? `[${code}] ${message}` : message);
  }

  async function remove() {
    if (wishlist_id === undefined) return;
    const answer = await run(() => removeWish(wishlist_id));
    // The page's own dialog would go with the content of the ended session.
    if (answer?.outcome === 'notLogin') void askForLogin();
    if (answer?.outcome === 'gone') onChange((product) => ({ ...product, in_wishlist: false }));
  }

  return (
    <>
      <Button
        kind={isWished ? 'quiet' : 'main'}
        icon="heart"
        iconFill={isWished ? colors.leafInk : undefined}
        label={isWished ? t.added : t.add}
        isPressed={isWished}
        isBusy={isBusy}
        onPress={() => void (isWished ? remove() : add())}
        style={styles.button}
      />
      <LoginDialog visible={asksToSignIn} onClose={() => setAsksToSignIn(false)} />
    </>
  );
}

const styles = StyleSheet.create({ button: { minWidth: sized(given(180)) } });
