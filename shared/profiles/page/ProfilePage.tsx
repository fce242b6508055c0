import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/core/kit/Button';
import { askForLogin } from '@/core/kit/LoginPrompt';
import { showAlert } from '@/core/kit/overlay';
import { Page } from '@/core/kit/page/Page';
import { sized } from '@/core/kit/sized';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useKnown, useOwnPage } from '@/core/navigation';
import { isSignedIn } from '@/core/session';
import { useTexts } from '@/core/state/language';
import { saveTexts } from '../editors/texts';
import { readKnownPerson, type KnownPerson } from '../records';
import { profileTexts } from '../texts';
import { About, EditAbout } from './About';
import { Avatar } from './Avatar';
import type { ProfileModel } from './useProfile';

interface ProfilePageProps {
  model: ProfileModel;
  /** Further content of the page, left out when the account was removed. */
  children?: ReactNode;
}

/** The page of a user. The listener's own can be edited in the same place. */
export function ProfilePage({ model, children }: ProfilePageProps) {
  const t = useTexts(profileTexts);
  const refusals = useTexts(saveTexts);
  const { isOwn, isEditing, edit, setField, save } = model;
  const known = useKnown(readKnownPerson);
  const page = useOwnPage();

  async function confirm() {
    const outcome = await save();
    // The session had ended. What was typed waits for the same listener to sign in again.
    const isGuest = outcome === 'notLogin' || !isSignedIn();
    if (isGuest && page.isOpen()) return void askForLogin();
    if (!outcome) return;
    void showAlert({
      title: refusals.alertTitle,
      message: refusals[outcome],
      buttons: [refusals.ok],
    });
  }

  return (
    <Page
      load={model}
      known={known && <Head person={known} />}
      canRefresh
      words={{ failed: t.unreachable }}
      style={styles.page}
    >
      {(profile) => (
        <>
          <Head person={profile} isEditing={isEditing} />
          {isOwn && !isEditing && <Button isSmall icon="edit" label={t.edit} onPress={edit} />}
          {isEditing ? (
            <EditAbout profile={profile} setField={setField} onSubmit={() => void confirm()} />
          ) : (
            <About profile={profile} />
          )}
          {isEditing && (
            <Button
              kind="main"
              label={t.confirm}
              onPress={() => void confirm()}
              style={styles.confirm}
            />
          )}
          {!profile.is_removed && children}
        </>
      )}
    </Page>
  );
}

interface HeadProps {
  person: KnownPerson;
  isEditing?: boolean;
}

function Head({ person, isEditing = false }: HeadProps) {
  const t = useTexts(profileTexts);
  return (
    <>
      <Avatar person={person} isEditing={isEditing} />
      {person.is_removed ? (
        <Text look="body" ink="faint">
          {t.removed}
        </Text>
      ) : (
        !isEditing && (
          <PageTitle look="title" numberOfLines={2} style={styles.nickname}>
            {person.nickname}
          </PageTitle>
        )
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: space[16] },
  nickname: { textAlign: 'center' },
  confirm: { width: '100%', maxWidth: sized(480) },
});
