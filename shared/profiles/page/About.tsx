import { StyleSheet, View } from 'react-native';
import { Card } from '@/core/kit/Card';
import { Field } from '@/core/kit/form/Field';
import { Form } from '@/core/kit/form/Form';
import { Segments } from '@/core/kit/Segments';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { space } from '@/core/kit/theme';
import { useTexts } from '@/core/state/language';
import type { OwnFields, PublicProfile } from '../records';
import { sexes, sexOf } from '../rules';
import { profileTexts, sexTexts } from '../texts';

const lines = ['sex', 'music_styles', 'interests', 'signature'] as const;

/** What a user tells about themselves. */
export function About({ profile }: { profile: PublicProfile }) {
  const t = useTexts(profileTexts);
  return (
    <Card style={styles.about}>
      {lines.map((name) => (
        <Text key={name} look="reading">
          <Text ink="faint">{t[name]}</Text>
          {profile[name]}
        </Text>
      ))}
    </Card>
  );
}

interface EditAboutProps {
  profile: OwnFields;
  setField: (name: keyof OwnFields, value: string) => void;
  onSubmit: () => void;
}

/** The fields to edit nickname and description. */
export function EditAbout({ profile, setField, onSubmit }: EditAboutProps) {
  const t = useTexts(profileTexts);
  const sexLabels = useTexts(sexTexts);
  const entry = (name: Exclude<keyof OwnFields, 'sex'>) => (
    <View style={styles.entry}>
      <Text look="note" ink="soft">
        {t[name].replace(/[：:]\s*$/, '')}
      </Text>
      <Field
        name={name}
        kind={name === 'nickname' ? 'nickname' : 'words'}
        label={t[name].replace(/[：:]\s*$/, '')}
        value={profile[name]}
        onChangeText={(text) => setField(name, text)}
      />
    </View>
  );
  return (
    <View style={styles.form}>
      <Form onSubmit={onSubmit}>
        {entry('nickname')}
        <View style={[styles.entry, styles.choice]}>
          <Text look="note" ink="soft">
            {t.sex.replace(/[：:]\s*$/, '')}
          </Text>
          <Segments
            value={sexOf(profile.sex).value}
            options={sexes.map(({ value }) => ({
              value,
              label: sexLabels[value as keyof typeof sexTexts],
            }))}
            onChange={(sex) => setField('sex', sex)}
          />
        </View>
        {entry('music_styles')}
        {entry('interests')}
        {entry('signature')}
      </Form>
    </View>
  );
}

const styles = StyleSheet.create({
  about: { alignSelf: 'stretch', gap: space[8], padding: space[24] },
  form: { width: '100%', maxWidth: sized(480), gap: space[12] },
  entry: { gap: space[8] },
  choice: { paddingBottom: space[12] },
});
