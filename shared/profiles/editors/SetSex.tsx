import { useState } from 'react';
import { CheckBox } from '@/core/kit/CheckBox';
import { SubmitButton } from '@/core/kit/form/buttons';
import { Form } from '@/core/kit/form/Form';
import { FormPage } from '@/core/kit/form/FormPage';
import { Row, Rows } from '@/core/kit/Rows';
import { sized } from '@/core/kit/sized';
import { colors } from '@/core/kit/theme';
import { getState } from '@/core/state';
import { textsFor, useLanguage, useTexts } from '@/core/state/language';
import { saveField } from '../requests';
import { sexes, sexOf } from '../rules';
import { saveTexts } from './texts';
import { useSaving } from './useSaving';

export default function SetSex() {
  const t = useTexts(saveTexts);
  const language = useLanguage();
  const [chosen, setChosen] = useState(() => sexOf(getState().my_profile.sex).value);
  const { isBusy, submit } = useSaving(
    () => saveField({ sex: chosen }),
    (outcome) => ({
      title: t.alertTitle,
      message: outcome === 'neverSent' || outcome === 'unknown' ? t[outcome] : t.refused,
      buttons: [t.ok],
    }),
  );
  return (
    <FormPage>
      <Form onSubmit={() => void submit()}>
        <Rows role="radiogroup">
          {sexes.map(({ value, label }) => (
            <Row
              key={value}
              label={textsFor({ label }, language).label}
              isChosen={value === chosen}
              end={
                <CheckBox
                  value={value === chosen}
                  size={sized(20)}
                  selectedBackgroundColor={colors.leafInk}
                />
              }
              onPress={() => !isBusy && setChosen(value)}
            />
          ))}
        </Rows>
        <SubmitButton label={t.save} isBusy={isBusy} />
      </Form>
    </FormPage>
  );
}
