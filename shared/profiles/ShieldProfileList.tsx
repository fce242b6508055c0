import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAct } from '@/core/acting';
import { Button } from '@/core/kit/Button';
import { given } from '@/core/kit/given';
import { ModalDialog } from '@/core/kit/ModalDialog';
import { ListPage } from '@/core/kit/page/ListPage';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { corners, levels, space } from '@/core/kit/theme';
import { useList } from '@/core/loading';
import { useAppState } from '@/core/state';
import { useTexts } from '@/core/state/language';
import { showFailure } from '@/shared/account/showFailure';
import { readShielded, type ShieldedProfile } from './records';
import { setShielded } from './requests';
import { shieldListTexts } from './texts';

const idOf = ({ id }: ShieldedProfile) => id;

/** Users whose messages the listener has hidden, with a way to show them again. */
export default function ShieldProfileList() {
  const t = useTexts(shieldListTexts);
  const { run } = useAct();
  const userId = useAppState((state) => state.my_profile.id);
  const request = userId < 0 ? undefined : { path: ['profile', userId, 'shield_profile'] };
  const shielded = useList({ request, read: readShielded, idOf });
  const [chosen, setChosen] = useState<ShieldedProfile>();

  async function remove({ id }: ShieldedProfile) {
    const outcome = await run(() => setShielded(id, false));
    if (outcome === 'done') shielded.change((all) => all.filter((one) => one.id !== id));
    else if (outcome && outcome !== 'notLogin') showFailure(outcome);
    // When there was no answer, the question stays open so that it can be tried again.
    if (outcome !== 'neverSent' && outcome !== 'unknown') setChosen(undefined);
  }

  return (
    <>
      <ListPage
        load={shielded}
        idOf={idOf}
        gap={12}
        empty={t.empty}
        words={{ loading: t.loading }}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <ReloadableImage source={item.photo} style={styles.photo} />
            <Text look="body" numberOfLines={1} style={styles.nickname}>
              {item.nickname}
            </Text>
            <Button isSmall label={t.remove} hint={item.nickname} onPress={() => setChosen(item)} />
          </View>
        )}
      />
      <ModalDialog
        visible={chosen !== undefined}
        message={t.question.replace('{nickname}', () => chosen?.nickname ?? '')}
        cancelText={t.cancel}
        confirmText={t.confirm}
        onCancelPressed={() => setChosen(undefined)}
        onDismiss={() => setChosen(undefined)}
        onConfirmPressed={() => chosen && void remove(chosen)}
      />
    </>
  );
}

const photoSize = given(sized(30));

const styles = StyleSheet.create({
  row: {
    ...levels.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space[12],
    padding: space[12],
  },
  photo: { width: photoSize, height: photoSize, borderRadius: corners.pill },
  nickname: { flex: 1 },
});
