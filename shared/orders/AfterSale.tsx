import { StyleSheet, View } from 'react-native';
import { Button } from '@/core/kit/Button';
import { Card } from '@/core/kit/Card';
import { CheckBox } from '@/core/kit/CheckBox';
import { fillNumber } from '@/core/kit/formatters';
import { Page } from '@/core/kit/page/Page';
import { Pressable } from '@/core/kit/Pressable';
import { Section } from '@/core/kit/Section';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space, TOUCH } from '@/core/kit/theme';
import { openRoute, usePageParams } from '@/core/navigation';
import { useTexts } from '@/core/state/language';
import { adviceTexts, afterSaleTexts, choices } from './afterSaleTexts';
import type { AfterSaleApplyRecord } from './records';
import { afterSaleInk, ReturnAddress } from './ReturnAddress';
import { canApplyAgain, hasReturnAddress } from './rules';
import { useApplying } from './useApplying';

/** A buyer's application to return or exchange goods, or to get money back. */
export default function AfterSale() {
  const { purchase_detail_id } = usePageParams('AfterSale');
  const applying = useApplying(purchase_detail_id);
  const { load, chosen, choose, isBusy, submit, cancel } = applying;
  const t = useTexts(afterSaleTexts);
  return (
    <Page load={load} width="form" style={styles.page}>
      {({ application }) => (
        <>
          {application && (
            <Application
              application={application}
              isBusy={isBusy}
              onCancel={() => cancel(application)}
            />
          )}
          {(!application || canApplyAgain(application)) && (
            <>
              {application && (
                <Text look="note" ink="faint" role="heading" style={styles.again}>
                  {t.again}
                </Text>
              )}
              <Options
                group="type"
                title={t.types}
                value={chosen.type}
                onChange={(type) => choose({ type })}
              />
              <Options
                group="reason"
                title={t.reasons}
                value={chosen.reason}
                onChange={(reason) => choose({ reason })}
              />
              <Button kind="main" label={t.submit} isBusy={isBusy} onPress={submit} />
              <Advice />
            </>
          )}
        </>
      )}
    </Page>
  );
}

interface ApplicationProps {
  application: AfterSaleApplyRecord;
  isBusy: boolean;
  onCancel: () => void;
}

function Application({ application, isBusy, onCancel }: ApplicationProps) {
  const t = useTexts(afterSaleTexts);
  const { apply_status, return_address } = application;
  const date = new Date(application.creation_time);
  const two = fillNumber;
  const day = `${date.getFullYear()}${t.year}${two(date.getMonth() + 1)}${t.month}${two(date.getDate())}${t.day}`;
  const time = `${two(date.getHours())}:${two(date.getMinutes())}`;
  return (
    <Card style={styles.card}>
      <Text look="body">
        {t.time}
        {Number.isNaN(date.getTime()) ? '' : `${day} ${time}`}
      </Text>
      <Text look="body">
        {t.type}
        {application.after_sale_type_text}
      </Text>
      <Text look="body">
        {t.reason}
        {application.reason_type_text}
      </Text>
      <Text look="body">
        {t.status}
        <Text style={afterSaleInk}>{application.apply_status_text}</Text>
      </Text>
      {hasReturnAddress(application) && <ReturnAddress address={return_address} />}
      {apply_status === 1 && (
        <Button kind="destroy" label={t.cancelApply} isBusy={isBusy} onPress={onCancel} />
      )}
    </Card>
  );
}

interface OptionsProps {
  group: keyof typeof choices;
  title: string;
  value: number | undefined;
  onChange: (value: number) => void;
}

const Options = ({ group, title, value, onChange }: OptionsProps) => (
  <Section title={title}>
    <Card style={styles.options}>
      <View role="radiogroup" aria-label={title}>
        {Object.entries(useTexts(choices[group])).map(([id, label]) => {
          const isChosen = Number(id) === value;
          return (
            <Pressable
              key={id}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onChange(Number(id))}
              style={({ pressed }) => [styles.option, pressed && styles.pressed]}
            >
              <Text look="body" style={styles.label}>
                {label}
              </Text>
              <CheckBox
                value={isChosen}
                size={sized(20)}
                paddingSize={sized(4)}
                selectedBackgroundColor={colors.leafInk}
              />
            </Pressable>
          );
        })}
      </View>
    </Card>
  </Section>
);

function Advice() {
  const t = useTexts(adviceTexts);
  return (
    <View style={styles.advice}>
      <Text look="note" ink="soft" role="heading">
        {t.title}
      </Text>
      {[t.contact, t.postage, t.refund, t.period].map((text, index) => (
        <Text key={index} look="note" ink="faint">
          {index + 1}. {text}
        </Text>
      ))}
      <Text look="note" ink="faint">
        5. {t.questions}
        <Text
          role="link"
          ink="leaf"
          onPress={() => openRoute('FullScreenCustomerService')}
          style={styles.link}
        >
          {t.link}
        </Text>
        {t.end}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: space[24] },
  card: { gap: space[12] },
  again: {
    paddingBottom: space[12],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  options: { paddingVertical: space[4] },
  option: { flexDirection: 'row', alignItems: 'center', minHeight: sized(TOUCH) },
  label: { flex: 1 },
  pressed: { opacity: 0.6 },
  advice: { gap: space[8] },
  link: { fontWeight: 'bold' },
});
