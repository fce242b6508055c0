import { useEffect, useEffectEvent, useState } from 'react';
import { clipboard } from '@/core/device/clipboard';
import { listen } from '@/core/events';
import { askForLogin, LoginDialog, openSignIn } from '@/core/kit/LoginPrompt';
import { showToast } from '@/core/kit/overlay';
import { ScreenToast } from '@/core/kit/ScreenToast';
import { useClosesWithPage } from '@/core/navigation/belonging';
import { isSignedIn } from '@/core/session';
import { useTexts } from '@/core/state/language';
import { findChannels, type Channel } from './channels';
import type { MenuEntry } from './Menu';
import { pictures } from './pictures';
import type { ShareTarget } from './share';
import { texts } from './texts';

interface ShareMenuOptions {
  /** What is shared. The entries do nothing while it is undefined. */
  target: ShareTarget | undefined;
  onClose: () => void;
}

interface Replies {
  askToSignIn: () => void;
  tellCopied: () => void;
}

/** The entries of every share menu; undefined until it is known which apps are installed. */
function useEntries(
  { target, onClose }: ShareMenuOptions,
  words: typeof texts,
  { askToSignIn, tellCopied }: Replies,
): MenuEntry[] | undefined {
  const labels = useTexts(words);
  const [channels, setChannels] = useState<Channel[]>();
  const close = useEffectEvent(onClose);
  useEffect(() => void findChannels().then(setChannels), []);
  useEffect(() => listen('unlockVip', () => close()), []);

  function copy() {
    const link = target?.link();
    if (!link) return;
    clipboard.write(link).then(tellCopied, (error: Error) => {
      console.warn('clipboard:', error.name);
      showToast(labels.notCopied, 2500);
    });
  }

  function share(channel: Channel) {
    if (!isSignedIn()) {
      askToSignIn();
    } else {
      onClose();
      target?.share(channel);
    }
  }

  return (
    channels &&
    [...channels, 'copy' as const].map((name) => ({
      name,
      picture: pictures[name],
      label: labels[name],
      isDisabled: !target,
      onPress: () => (name === 'copy' ? copy() : share(name)),
    }))
  );
}

interface FullOptions extends ShareMenuOptions {
  /** Colour of the button that leads to the sign-in. */
  confirmColor?: string;
  /** Whether the back key closes the question to sign in. */
  closeOnBackKey?: boolean;
  words?: typeof texts;
}

/** Entries for menus that show the answers in their own layer: draw `replies` there. */
export function useShareEntries({
  confirmColor,
  closeOnBackKey,
  words = texts,
  ...menu
}: FullOptions) {
  const { onClose } = menu;
  const { copied } = useTexts(texts);
  const [isAsking, setAsking] = useState(false);
  const [isCopied, setCopied] = useState(false);
  const entries = useEntries(menu, words, {
    askToSignIn: () => setAsking(true),
    tellCopied: () => setCopied(true),
  });
  const replies = (
    <>
      <ScreenToast
        text={isCopied ? copied : ''}
        ms={1000}
        onClosed={() => {
          setCopied(false);
          onClose();
        }}
      />
      <LoginDialog
        visible={isAsking}
        confirmColor={confirmColor}
        closeOnBackKey={closeOnBackKey}
        onClose={() => setAsking(false)}
        openLogin={() => {
          onClose();
          openSignIn();
        }}
      />
    </>
  );
  return { entries, replies };
}

/** Entries for menus over a film: they close at once, and the answers show above the picture. */
export function useBriefShareEntries(menu: ShareMenuOptions) {
  useClosesWithPage(true, menu.onClose);
  const { copied } = useTexts(texts);
  return useEntries(menu, texts, {
    askToSignIn: () => void askForLogin({}, menu.onClose),
    tellCopied() {
      showToast(copied, 1000);
      menu.onClose();
    },
  });
}
