import type { Token, Tokens } from 'marked';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { codeFont } from '@/core/kit/codeFont';
import { Text, type TextProps } from '@/core/kit/Text';
import { colors, levels, looks, space } from '@/core/kit/theme';
import { plainText } from '@/shared/works/clean';
import { blocksOf, decoded } from './blocks';

/**
 * Draws what a language model has written. It comes from outside: its HTML, pictures and links stay
 * words.
 */
export function Markdown({ text }: { text: string }) {
  return (
    <View style={styles.blocks}>
      {blocksOf(text).map((token, index) => (
        <Block key={index} token={token} />
      ))}
    </View>
  );
}

/** While an answer grows, only its last block is drawn anew. */
const Block = memo(drawBlock, (before, now) => before.token.raw === now.token.raw);

const Words = (props: TextProps) => <Text look="reading" selectable {...props} />;

const headings = ['title', 'heading'] as const;

function drawBlock({ token }: { token: Token }): ReactNode {
  switch (token.type) {
    case 'space':
    case 'def':
    case 'checkbox':
      return null;
    case 'heading': {
      const look = headings[token.depth - 1];
      return (
        <Words role="heading" look={look ?? 'body'} style={[styles.heading, !look && bold]}>
          {drawRuns(token.tokens)}
        </Words>
      );
    }
    case 'list':
      return <List list={token as Tokens.List} />;
    case 'blockquote':
      return <View style={styles.quote}>{drawBlocks(token.tokens)}</View>;
    case 'code':
      return (
        <View style={styles.code}>
          <Words look="note" style={styles.codeWords}>
            {token.text}
          </Words>
        </View>
      );
    case 'hr':
      return <View style={styles.rule} />;
    case 'table':
      return <Table table={token as Tokens.Table} />;
    case 'html':
      // Its own line ends count as blanks, as in any HTML.
      return <Words>{plainText(token.text.replaceAll('\n', ' '), token.text.length)}</Words>;
    default:
      return <Words>{'tokens' in token ? drawRuns(token.tokens) : token.raw}</Words>;
  }
}

const drawBlocks = (tokens: Token[] = []) =>
  tokens.map((token, index) => <Block key={index} token={token} />);

const signOf = ({ ordered, start }: Tokens.List, item: Tokens.ListItem, index: number) => {
  if (item.task) return item.checked ? '✓' : '○';
  return ordered ? `${Number(start || 1) + index}.` : '•';
};

const List = ({ list }: { list: Tokens.List }) => (
  <View style={styles.list}>
    {list.items.map((item, index) => (
      <View key={index} style={styles.item}>
        <Words ink="leaf">{signOf(list, item, index)}</Words>
        <View style={styles.itemWords}>{drawBlocks(item.tokens)}</View>
      </View>
    ))}
  </View>
);

const Table = ({ table: { header, rows } }: { table: Tokens.Table }) => (
  <View>
    {[header, ...rows].map((cells, row) => (
      <View key={row} style={[styles.row, row > 0 && styles.line]}>
        {cells.map(({ tokens }, cell) => (
          <Words key={cell} look="body" style={[styles.cell, row === 0 && bold]}>
            {drawRuns(tokens)}
          </Words>
        ))}
      </View>
    ))}
  </View>
);

const runStyles = ['strong', 'em', 'del', 'codespan', 'link'] as const;
const isStyled = (type: string): type is (typeof runStyles)[number] =>
  (runStyles as readonly string[]).includes(type);

function drawRuns(tokens: Token[] = []): ReactNode {
  return tokens.map((token, index) => {
    if (token.type === 'br' || /^<br\b/i.test(token.raw)) return '\n';
    if (token.type === 'image' || token.type === 'html') return null;
    const written = 'text' in token ? token.text : token.raw;
    const plain = token.type === 'text' ? decoded(written) : written;
    const words = 'tokens' in token && token.tokens ? drawRuns(token.tokens) : plain;
    if (!isStyled(token.type)) return words;
    return (
      <Text key={index} style={styles[token.type]}>
        {words}
      </Text>
    );
  });
}

const bold = { fontWeight: '600' } as const;

const styles = StyleSheet.create({
  blocks: { gap: space[12] },
  heading: { marginTop: space[4] },
  list: { gap: space[4] },
  item: { flexDirection: 'row', gap: space[8] },
  itemWords: { flex: 1, gap: space[4] },
  quote: {
    paddingLeft: space[12],
    gap: space[8],
    borderLeftWidth: 2,
    borderColor: colors.leaf,
  },
  row: { flexDirection: 'row', gap: space[12], paddingVertical: space[8] },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  cell: { flex: 1 },
  code: { ...levels.card, padding: space[12] },
  codeWords: { ...codeFont, lineHeight: looks.reading.lineHeight },
  rule: { width: '24%', borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.inkFaint },
  strong: bold,
  em: { fontStyle: 'italic' },
  del: { textDecorationLine: 'line-through' },
  codespan: { ...codeFont, backgroundColor: colors.leafMist },
  link: { textDecorationLine: 'underline' },
});
