import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/core/kit/Button';
import { showAlert } from '@/core/kit/overlay';
import { Page } from '@/core/kit/page/Page';
import { sized } from '@/core/kit/sized';
import { PageTitle } from '@/core/kit/PageTitle';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import { saveTexts } from '../editors/texts';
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

  async function confirm() {
    const outcome = await save();
    if (!outcome) return;
    void showAlert({
      title: refusals.alertTitle,
      message: refusals[outcome],
      buttons: [refusals.ok],
    });
  }

  return (
    <Page load={model} canRefresh words={{ failed: t.unreachable }} style={styles.page}>
      {(profile) => (
        <>
          <Avatar profile={profile} isEditing={isEditing} />
          {profile.is_removed ? (
            <Text look="body" ink="faint">
              {t.removed}
            </Text>
          ) : (
            !isEditing && (
              <PageTitle look="title" numberOfLines={2} style={styles.nickname}>
                {profile.nickname}
              </PageTitle>
            )
          )}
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

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: space[16] },
  nickname: { textAlign: 'center' },
  confirm: { width: '100%', maxWidth: sized(480) },
});
