import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import phoneWave from '@/assets/pictures/player/wave-still.svg';
import tabletWave from '@/assets/pictures/player/wave-wide-still.svg';
import { Image } from '@/core/kit/Image';
import { Page } from '@/core/kit/page/Page';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, space } from '@/core/kit/theme';
import { getLayout } from '@/core/state';
import { useLanguage } from '@/core/state/language';
import type { Language } from '@/core/state/records';
import { PlayRing } from '@/shared/playback/tracks/PlayRing';

interface TextPageProps {
  /**
   * Its paragraphs, apart by an empty line. What starts with "# " is a heading, with "= " a row of
   * particulars under its label, with "> " something to select and copy; "![wave]" and
   * "![play]" are pictures. Words between "**" are bold, and those in braces are replaced.
   */
  text: Record<Language, string>;
  /** What stands for the words in braces. */
  words?: Record<Language, Readonly<Record<string, string | undefined>>>;
}

/** A page of the company's own words. It scrolls back to the top when the language changes. */
export function TextPage({ text, words }: TextPageProps) {
  const language = useLanguage();
  const filled = text[language].replace(/\{(\w+)\}/g, (_, word) => words?.[language][word] ?? '');
  const [, ...chapters] = filled.split(/^# /m);
  return (
    <Page key={language} style={styles.page}>
      {chapters.map((chapter) => {
        const [heading = '', ...body] = chapter.split('\n');
        return (
          <View key={heading} style={styles.chapter}>
            <Text look="title" role="heading">
              {heading}
            </Text>
            {blocksOf(body.join('\n')).map((block, index) => (
              <Block key={index} text={block} />
            ))}
          </View>
        );
      })}
    </Page>
  );
}

/** What plays and pauses in the mini player. */
const wave = getLayout() === 'phone' ? phoneWave : tabletWave;

/** Paragraphs, pictures and rows. */
const blocksOf = (text: string) => text.trim().split(/\n\n+|\n(?==\s)/);

function Block({ text }: { text: string }) {
  if (text === '![wave]') return <Image source={wave} style={styles.wave} />;
  if (text === '![play]') {
    return (
      <View style={styles.play}>
        <PlayRing audioId={0} />
      </View>
    );
  }
  if (text.startsWith('= ')) {
    const [label, ...lines] = text.slice(2).split('\n');
    return (
      <View style={styles.row}>
        <Text look="heading">{label}</Text>
        <Text look="reading" selectable>
          {lines.join('\n')}
        </Text>
      </View>
    );
  }
  const canCopy = text.startsWith('> ');
  return (
    <Text look="reading" selectable={canCopy}>
      {(canCopy ? text.slice(2) : text).split('**').map((run, index) => (
        <Fragment key={index}>
          {index % 2 === 0 ? run : <Text style={styles.bold}>{run}</Text>}
        </Fragment>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { gap: space[40] },
  chapter: { gap: space[16] },
  bold: { fontWeight: 'bold' },
  row: {
    gap: space[8],
    paddingTop: space[16],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  wave: { alignSelf: 'center', width: sized(200), height: sized(48) },
  play: { alignSelf: 'center' },
});
