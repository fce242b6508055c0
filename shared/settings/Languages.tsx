import { StyleSheet } from 'react-native';
import { info } from '@/core/device/info';
import { Page } from '@/core/kit/page/Page';
import { Row, Rows } from '@/core/kit/Rows';
import { Section } from '@/core/kit/Section';
import { Switch } from '@/core/kit/Switch';
import { space } from '@/core/kit/theme';
import { useOwnPage } from '@/core/navigation';
import { dispatch, useAppState } from '@/core/state';
import {
  setCurrentLanguage,
  setHomePageShowLanguageSetting,
  setLanguageFollowsSystem,
} from '@/core/state/actions';
import { useTexts } from '@/core/state/language';
import { languageNames, languageTexts } from './texts';

const isPhone = info.layout === 'phone';
const languages = isPhone ? (['CHS', 'CHT', 'ENG'] as const) : (['CHS', 'CHT'] as const);

/** The app's language, and the buttons to change it. */
export default function Languages() {
  const t = useTexts(languageTexts);
  const page = useOwnPage();
  const isOnHomePage = useAppState((state) => state.home_page_show_language_setting);
  const followsSystem = useAppState((state) => isPhone && state.language_follows_system === true);

  function choose(language: (typeof languages)[number]) {
    dispatch(setCurrentLanguage(language));
    page.close();
  }

  return (
    <Page style={styles.page}>
      <Rows>
        <Row
          label={t.onHomePage}
          end={
            <Switch
              label={t.onHomePage}
              value={isOnHomePage}
              hitSlop={5}
              onValueChange={(isOn) => dispatch(setHomePageShowLanguageSetting(isOn))}
            />
          }
        />
      </Rows>
      <Section title={t.section}>
        <Rows>
          {isPhone && (
            <Row
              label={t.followsSystem}
              end={
                <Switch
                  label={t.followsSystem}
                  value={followsSystem}
                  hitSlop={5}
                  onValueChange={(follows) => dispatch(setLanguageFollowsSystem(follows))}
                />
              }
            />
          )}
          {languages.map((language) => (
            <Row
              key={language}
              label={languageNames[language]}
              ink={followsSystem ? 'faint' : undefined}
              onPress={followsSystem ? undefined : () => choose(language)}
            />
          ))}
        </Rows>
      </Section>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: space[24] } });
