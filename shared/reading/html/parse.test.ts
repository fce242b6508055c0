import { expect, it } from 'vitest';
import { parseArticle, type Block } from './parse';

const text = (words: string, more: object = {}): Block => ({
  kind: 'text',
  role: 'context',
  runs: [{ text: words }],
  ...more,
});

it.each<[string, string, Block[]]>([
  ['plain words', '你好', [text('你好')]],
  ['nothing', ' \n <p> </p>', []],
  [
    'paragraphs with blanks around them',
    '<div class="context">\n<p> 一\n 二 </p>\n<p>　　三</p></div>',
    [text('一 二'), text('　　三')],
  ],
  [
    'the roles of the platform’s editors',
    '<div class="intro"><p>引</p></div><p class="lyric">歌<br/>词</p><div class="x imageLabel">图</div>',
    [
      text('引', { role: 'intro' }),
      text('歌\n词', { role: 'lyric' }),
      text('图', { role: 'imageLabel' }),
    ],
  ],
  [
    'stressed words, headings, alignment and links',
    '<h2>题</h2><p style="text-align: center">a<b>b<i>c</i></b> <a href="https://a.example">d</a></p>',
    [
      text('题', { role: 'heading' }),
      text('', {
        align: 'center',
        runs: [
          { text: 'a' },
          { text: 'b', isBold: true },
          { text: 'c', isBold: true, isItalic: true },
          { text: ' ' },
          { text: 'd', link: 'https://a.example' },
        ],
      }),
    ],
  ],
  [
    'lists',
    '<ul><li>一</li></ul><ol><li>甲</li> <li><p>乙</p></li></ol>',
    [
      text('一', { role: 'item', marker: '•' }),
      text('甲', { role: 'item', marker: '1.' }),
      text('乙', { role: 'item', marker: '2.' }),
    ],
  ],
  [
    'the rows of a table',
    '<table><tr><th>一</th><td>二</td></tr> <tr><td>三</td></tr></table>',
    [text('一　二'), text('三')],
  ],
  [
    'pictures and rules between words',
    'a<img src="https://a.example/b.png" alt="c" width="300" height="200"/><hr>d &lt;e&gt;',
    [
      text('a'),
      {
        kind: 'picture',
        source: 'https://a.example/b.png',
        label: 'c',
        size: { width: 300, height: 200 },
      },
      { kind: 'rule' },
      text('d <e>'),
    ],
  ],
  [
    'nothing that runs or leads elsewhere',
    '<script>alert(1)</script><style>a{}</style><iframe src="https://a.example">x</iframe>' +
      '<p onclick="alert(1)"><a href="javascript:alert(1)">a</a></p><img src="data:x"><img src=x onerror=alert(1)>',
    [text('a')],
  ],
  [
    'broken markup',
    '<p>a<b>b</p><p>c',
    [
      { kind: 'text', role: 'context', runs: [{ text: 'a' }, { text: 'b', isBold: true }] },
      text('c'),
    ],
  ],
])('reads %s', (_, html, blocks) => {
  expect(parseArticle(html)).toEqual(blocks);
});

it('keeps words that lie thousands of elements deep', () => {
  const depth = 20_000;
  const html = '<div><b>'.repeat(depth) + '在这里' + '</b></div>'.repeat(depth);
  expect(parseArticle(html)).toEqual([
    { kind: 'text', role: 'context', runs: [{ text: '在这里', isBold: true }] },
  ]);
});

it.each([
  [1, 1000],
  [1000, 1],
])('measures a picture that is said to be %i wide and %i high', (width, height) => {
  const [picture] = parseArticle(
    `<img src="https://a.example/b.png" width="${width}" height="${height}">`,
  );
  expect(picture).not.toHaveProperty('size');
});
