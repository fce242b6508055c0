import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import preview from '@/assets/pictures/exchange.svg';
import { useAct } from '@/core/acting';
import { announcer } from '@/core/kit/announcer';
import { Button } from '@/core/kit/Button';
import { Field } from '@/core/kit/form/Field';
import { Form } from '@/core/kit/form/Form';
import { given } from '@/core/kit/given';
import { Image } from '@/core/kit/Image';
import { showAlert } from '@/core/kit/overlay';
import { Page } from '@/core/kit/page/Page';
import { Text } from '@/core/kit/Text';
import { corners, space } from '@/core/kit/theme';
import { openRoute } from '@/core/navigation';
import { getState } from '@/core/state';
import { useLanguage, useTexts } from '@/core/state/language';
import { exchangeNumber, grantedText } from '@/shared/payments/exchange';
import { failureText } from '@/shared/payments/road/texts';
import { askToSignIn } from '@/shared/payments/prompts';
import { exchangeTexts } from './exchangeTexts';

const LONGEST_NUMBER = 120;

const { words, say } = announcer(exchangeTexts);

function tell({ outcome, code, granted }: Awaited<ReturnType<typeof exchangeNumber>>) {
  const t = words();
  if (outcome === 'notLogin') return askToSignIn(t);
  if (outcome === 'exchanged')
    return showAlert({
      title: t.exchangedTitle,
      message: `${t.exchanged}\n${grantedText(granted)}`,
      buttons: [t.ok],
    });
  if (outcome === 'refused') return say(`${t.unknownError}[${code}]`);
  if (outcome === 'neverSent' || outcome === 'unknown')
    return say(`${t.unknownError}\n${failureText(outcome)}`);
  return say(t[outcome]);
}

/** Redeems the number. The listener hears the result even after leaving the page. */
async function exchange(number: string) {
  const userId = getState().my_profile.id;
  const exchanged = await exchangeNumber(number);
  if (getState().my_profile.id === userId) void tell(exchanged);
}

/** A form for the number of a gift card or a coupon. */
export default function CardOrCouponExchange() {
  const t = useTexts(exchangeTexts);
  const language = useLanguage();
  const [number, setNumber] = useState('');
  const { run, isBusy } = useAct();

  return (
    <Page style={styles.page}>
      <Image source={preview} resizeMode="contain" style={styles.preview} />
      {/* A number is redeemed for good, so only the button does it. */}
      <Form onSubmit={Keyboard.dismiss}>
        <View>
          <Field
            name="number"
            kind="number"
            label={t.enterNumber}
            value={number}
            onChangeText={setNumber}
            maxLength={LONGEST_NUMBER}
          />
          <Button
            kind="main"
            label={t.exchange}
            isBusy={isBusy}
            onPress={() => void run(() => exchange(number))}
          />
        </View>
      </Form>
      <View style={styles.instructions}>
        <Text look="body" role="heading" style={styles.heading}>
          {t.instructions}
        </Text>
        {[t.first, t.second].map((line) => (
          <Text key={line} look="note" ink="soft">
            {line}
          </Text>
        ))}
        <Text look="note" ink="soft">
          {t.third}
          {language === 'ENG' && ' '}
          <Text
            role="link"
            ink="leaf"
            onPress={() => openRoute('CustomerService')}
            style={styles.link}
          >
            {t.contact}
          </Text>
        </Text>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space[24] },
  preview: { width: '100%', aspectRatio: given(983 / 572), borderRadius: corners.card },
  instructions: { gap: space[8] },
  heading: { fontWeight: 'bold' },
  link: { textDecorationLine: 'underline' },
});
