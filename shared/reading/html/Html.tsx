import { StyleSheet, View, type TextStyle } from 'react-native';
import { opener } from '@/core/device/opener';
import { useImageSize } from '@/core/kit/AutoSizeImage';
import { bookFont } from '@/core/kit/bookFont';
import { given } from '@/core/kit/given';
import type { ImageSize } from '@/core/kit/images';
import { ReloadableImage } from '@/core/kit/ReloadableImage';
import { sized } from '@/core/kit/sized';
import { Text } from '@/core/kit/Text';
import { colors, corners, space } from '@/core/kit/theme';
import type { Language } from '@/core/state';
import { ratioOf } from '../proportions';
import { parseArticle, type Block, type Role, type Run } from './parse';

interface HtmlProps {
  html: string;
  /** Greatest width of pictures. Small ones aren't enlarged. */
  pictureWidth: number;
  /** Language of the text, as each script has its own rules. */
  language: Language;
}

/** The body of an article, set like a page of a book. */
export function Html({ html, pictureWidth, language }: HtmlProps) {
  return (
    <View>
      {parseArticle(html).map((block, index) => (
        <Part key={index} block={block} pictureWidth={pictureWidth} language={language} />
      ))}
    </View>
  );
}

function Part({ block, pictureWidth, language }: Omit<HtmlProps, 'html'> & { block: Block }) {
  if (block.kind === 'rule') return <View style={styles.rule} />;
  if (block.kind === 'picture') {
    const { source, label, size } = block;
    const picture = { source, label, room: pictureWidth };
    return size ? <Picture {...picture} size={size} /> : <MeasuredPicture {...picture} />;
  }
  const { role, align, marker, goesOn, runs } = block;
  const isChinese = language !== 'ENG';
  const isProse = role === 'context' || role === 'item';
  // Chinese paragraphs start with a gap of two characters, unless the text has one already.
  const isIndented = isChinese && role === 'context' && !align && !/^\s/.test(runs[0]!.text);
  return (
    <View style={[styles[role], marker !== undefined && styles.marked]}>
      {marker && (
        <Text
          aria-hidden={goesOn}
          style={[words.item, bookFont(language), goesOn && styles.unseen]}
        >
          {marker}
        </Text>
      )}
      <Text
        selectable
        role={role === 'heading' ? 'heading' : undefined}
        style={[
          bookFont(language),
          words[role],
          isChinese && isProse && styles.justified,
          align && { textAlign: align },
          marker !== undefined && styles.beside,
        ]}
      >
        {isIndented && '\u3000\u3000'}
        {runs.map(drawRun)}
      </Text>
    </View>
  );
}

interface PictureProps {
  source: string;
  label: string;
  size: ImageSize;
  room: number;
}

const Picture = ({ size, room, ...picture }: PictureProps) => (
  <ReloadableImage
    {...picture}
    style={[styles.picture, { width: Math.min(size.width, room), aspectRatio: ratioOf(size) }]}
  />
);

function MeasuredPicture(picture: Omit<PictureProps, 'size'>) {
  const size = useImageSize(picture.source);
  return size && <Picture {...picture} size={size} />;
}

function drawRun(run: Run, index: number) {
  const { text, isBold, isItalic, isUnderlined, isStruck, link } = run;
  if (!isBold && !isItalic && !isUnderlined && !isStruck && !link) return text;
  const open = link ? () => void opener.open(link) : undefined;
  return (
    <Text
      key={index}
      role={link ? 'link' : undefined}
      onPress={open}
      style={[
        isBold && styles.bold,
        isItalic && styles.italic,
        (isUnderlined || link) && styles.underlined,
        isStruck && (isUnderlined || link ? styles.underlinedAndStruck : styles.struck),
        link && styles.link,
      ]}
    >
      {text}
    </Text>
  );
}

const set = (fontSize: number, lineHeight: number, more?: TextStyle): TextStyle => ({
  fontSize: sized(fontSize),
  lineHeight: sized(lineHeight),
  color: colors.ink,
  ...more,
});

const centred = { textAlign: 'center' } as const;

const words: Record<Role, TextStyle> = given({
  context: set(16, 28),
  item: set(16, 28),
  quote: set(16, 28, { color: colors.inkSoft }),
  intro: set(15, 26, { color: colors.inkSoft }),
  lyric: set(16, 30, centred),
  heading: set(18, 28, { fontWeight: 'bold' }),
  imageLabel: set(15, 22, { color: colors.inkFaint, ...centred }),
  imageDescription: set(12, 16, { color: colors.inkFaint, ...centred }),
});

const paragraph = { marginTop: space[12] };

const styles = StyleSheet.create({
  context: paragraph,
  item: { marginTop: space[4] },
  marked: { flexDirection: 'row', gap: space[8] },
  unseen: { opacity: 0 },
  beside: { flex: 1 },
  quote: {
    ...paragraph,
    paddingLeft: space[16],
    borderLeftWidth: 2,
    borderColor: colors.leaf,
  },
  intro: { width: '92%', alignSelf: 'center', marginBottom: space[12] },
  lyric: { marginTop: space[16] },
  heading: { marginTop: space[40], marginBottom: space[4] },
  imageLabel: { marginTop: space[12] },
  imageDescription: { marginTop: space[4] },
  picture: { alignSelf: 'center', marginTop: space[24], borderRadius: corners.small },
  rule: {
    width: '24%',
    alignSelf: 'center',
    marginVertical: space[24],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.inkFaint,
  },
  justified: { textAlign: 'justify' },
  bold: { fontWeight: 'bold' },
  italic: { fontStyle: 'italic' },
  underlined: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
  underlinedAndStruck: { textDecorationLine: 'underline line-through' },
  link: { color: colors.leafInk },
});
