import { useState } from 'react';
import { useAct } from '@/core/acting';
import { LoginDialog } from '@/core/kit/LoginPrompt';
import { ScreenToast } from '@/core/kit/ScreenToast';
import { openRoute } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { getState } from '@/core/state';
import { useTexts, type Texts } from '@/core/state/language';
import type { AppState } from '@/core/state/records';
import { setFavorite } from '@/shared/favorites/setFavorite';
import { reportedId } from '@/shared/reports/tipOff';
import { pictures } from '@/shared/sharing/pictures';
import { ContentMenu } from './ContentMenu';
import { texts } from './texts';

export interface FavoriteCallbacks {
  /** Called once the server has kept the change, so that the page can update its record. */
  favoriteCallback?: () => void;
  cancelFavoriteCallback?: () => void;
}

interface FavoriteContentMenuProps extends FavoriteCallbacks {
  kind: 'animation' | 'musicVideo';
  record: { in_favorites?: boolean; cover?: string } | undefined;
  /** Title under which the journal of favourites keeps it. */
  title: string;
  flag: keyof AppState;
  loginTexts?: Texts;
  onClose: () => void;
}

/** A content menu that also keeps favourites. */
export function FavoriteContentMenu({
  kind,
  record,
  title,
  flag,
  loginTexts = {},
  onClose,
  favoriteCallback,
  cancelFavoriteCallback,
}: FavoriteContentMenuProps) {
  const words = useTexts(texts);
  const loginWords = useTexts(loginTexts);
  const { run } = useAct();
  const [toast, setToast] = useState('');
  const [isAsking, setAsking] = useState(false);
  const isFavorite = record?.in_favorites ?? false;

  async function change() {
    const id = reportedId(kind, record);
    if (id === undefined) return;
    if (!isSignedIn()) {
      setAsking(true);
      return;
    }
    const shown = { title, cover_image_url: record?.cover };
    // Closed meanwhile, the menu would open with the question next time.
    const onSignedOut = () => setAsking(getState()[flag] === true);
    if (!(await run(() => setFavorite(kind, id, !isFavorite, shown, onSignedOut)))) return;
    (isFavorite ? cancelFavoriteCallback : favoriteCallback)?.();
    setToast(isFavorite ? words.unfavorited : words.favorited);
  }

  return (
    <ContentMenu
      kind={kind}
      record={record}
      flag={flag}
      onClose={onClose}
      favorite={{
        name: 'favorite',
        picture: isFavorite ? pictures.unfavorite : pictures.favorite,
        label: isFavorite ? words.unfavorite : words.favorite,
        onPress: () => void change(),
      }}
    >
      <ScreenToast
        text={toast}
        ms={1000}
        onClosed={() => {
          setToast('');
          onClose();
        }}
      />
      <LoginDialog
        visible={isAsking}
        texts={loginWords}
        onClose={() => setAsking(false)}
        openLogin={() => {
          openRoute('MyPage');
          onClose();
        }}
      />
    </ContentMenu>
  );
}
