import { StyleSheet, View } from 'react-native';
import { info } from '@/core/device/info';
import { Icon } from '@/core/kit/Icon';
import { PageHeader } from '@/core/kit/PageHeader';
import { Pressable } from '@/core/kit/Pressable';
import { useTopInset } from '@/core/kit/safeArea';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors } from '@/core/kit/theme';
import { textsFor, useLanguage, useTexts } from '@/core/state/language';
import { usePublished } from '@/core/navigation/channel';
import { back } from '@/core/navigation/open';
import type { HeaderProps, Lazy } from '@/core/navigation/table';
import { texts } from './texts';
import { useLazy } from '@/core/navigation/useLazy';

const text = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** The strip above a page: the way back, the page's title, and what the page offers there. */
export function Header({ look, row, params, topInset, hasBack }: HeaderProps) {
  const safeTop = useTopInset();
  const language = useLanguage();
  const { back: backLabel } = useTexts(texts);
  const { component: Right } = useLazy(row.headerRight as Lazy | undefined);
  const published = usePublished<{ title: string; title_cht?: string; title_eng?: string }>(
    'title',
  );
  const own = row.title ? textsFor({ title: row.title }, language).title : '';
  const named = row.isTitledByPage ? { ...params, ...published } : {};
  const top = topInset ?? safeTop;
  const isHidden = usePublished<boolean>('isHeaderHidden');
  const isScrolled = usePublished<boolean>('isScrolled');
  if (isHidden) return null;

  return (
    <View
      style={[
        styles.header,
        { backgroundColor: look.background, height: top + sized(look.height), paddingTop: top },
        (look.hasLine || isScrolled) && styles.line,
      ]}
    >
      <View style={[styles.title, { height: sized(look.height) }]}>
        <PageHeader
          title={text(named.title)}
          title_cht={text(named.title_cht)}
          title_eng={text(named.title_eng)}
          default_title={own}
          color={look.tint}
          isAlone={!row.headerRight && !row.hasBackText}
        />
      </View>
      {hasBack && (
        <Pressable
          role="button"
          aria-label={backLabel}
          onPress={back}
          hitSlop={8}
          style={({ pressed }) => [styles.back, pressed && styles.pressed]}
        >
          <Icon name="back" size={sized(26)} color={look.tint} strokeWidth={2} />
          {row.hasBackText && info.os === 'ios' && (
            <Text look="heading" style={[styles.backText, { color: look.tint }]}>
              {backLabel}
            </Text>
          )}
        </Pressable>
      )}
      <View style={styles.right}>{Right && <Right />}</View>
    </View>
  );
}

const isPhone = info.layout === 'phone';

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', zIndex: 1 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  title: {
    ...StyleSheet.absoluteFill,
    top: undefined,
    paddingHorizontal: isPhone ? 0 : 120,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  back: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    paddingHorizontal: sized(9),
    alignItems: 'center',
  },
  backText: { fontWeight: 'normal' },
  pressed: { opacity: 0.55 },
  right: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center' },
});
