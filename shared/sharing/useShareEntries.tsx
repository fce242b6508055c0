import { useEffect, useEffectEvent, useState } from 'react';
import { clipboard } from '@/core/device/clipboard';
import { listen } from '@/core/events';
import { askForLogin, LoginDialog } from '@/core/kit/LoginPrompt';
import { showToast } from '@/core/kit/overlay';
import { ScreenToast } from '@/core/kit/ScreenToast';
import { openRoute } from '@/core/navigation';
import { getState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { findChannels, type Channel } from './channels';
import type { ShareTarget } from './share';
import { texts } from './texts';

export type ShareEntry = Channel | 'copy';

interface ShareEntriesOptions {
  /** Without it the entries do nothing. */
  target: ShareTarget | undefined;
  onClose: () => void;
  confirmColor?: string;
}

const openSignIn = () => openRoute('FullScreenLogin', { screenType: 'full' });

/** What every share menu does, whatever it looks like. */
function useEntries(
  { target, onClose }: ShareEntriesOptions,
  replies: { askToSignIn: () => void; tellCopied: () => void },
) {
  const [channels, setChannels] = useState<Channel[]>();
  const close = useEffectEvent(onClose);
  useEffect(() => void findChannels().then(setChannels), []);
  useEffect(() => listen('unlockVip', () => close()), []);

  function copy() {
    const link = target?.link();
    if (!link) return;
    clipboard
      .write(link)
      .then(replies.tellCopied, (error: Error) => console.warn('clipboard:', error.name));
  }

  return {
    /** Undefined until it is known which apps there are. */
    channels,
    isReady: target !== undefined,
    press(entry: ShareEntry) {
      if (!target) return;
      if (entry === 'copy') {
        copy();
      } else if (getState().my_profile.id === -1) {
        replies.askToSignIn();
      } else {
        onClose();
        target.share(entry);
      }
    },
  };
}

/** For menus that answer in their own layer: `replies` belongs into it. */
export function useShareEntries(options: ShareEntriesOptions) {
  const { onClose, confirmColor } = options;
  const words = useTexts(texts);
  const [isAsking, setAsking] = useState(false);
  const [isCopied, setCopied] = useState(false);
  const entries = useEntries(options, {
    askToSignIn: () => setAsking(true),
    tellCopied: () => setCopied(true),
  });
  const replies = (
    <>
      <ScreenToast text={isCopied ? words.copied : ''} ms={360} onClosed={onClose} />
      <LoginDialog
        visible={isAsking}
        confirmColor={confirmColor}
        onClose={() => setAsking(false)}
        openLogin={() => {
          onClose();
          openSignIn();
        }}
      />
    </>
  );
  return { ...entries, replies };
}

/** For menus over a film: they leave at once, and the answer shows above the picture. */
export function useBriefShareEntries(options: ShareEntriesOptions) {
  const words = useTexts(texts);
  return useEntries(options, {
    askToSignIn: () => void askForLogin({}, options.onClose),
    tellCopied() {
      showToast(words.copied, 1000);
      options.onClose();
    },
  });
}
