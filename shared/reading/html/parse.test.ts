import { expect, it } from 'vitest';
import { settings } from '@/core/device/settings';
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
    'a table whose cells hold paragraphs',
    `<table>
      <tr> <td><p>一</p></td> <td>\n<p><u>二</u></p>\n</td> <td><p>&nbsp;</p></td> <td>三</td></tr>
      <tr><td><p>四</p> <p>五</p></td> <td></td></tr>
    </table>六`,
    [
      text('', {
        runs: [{ text: '一　' }, { text: '二', isUnderlined: true }, { text: '　　三' }],
      }),
      text('四'),
      text('五'),
      text('六'),
    ],
  ],
  [
    'a table that only places paragraphs, pictures, lists and another table',
    '<table><tr><td><p>一</p><img src="https://a.example/b.png"><p>二</p><ul><li>三</li><li>四</li></ul>' +
      '<table><tr><td>五</td><td>六</td></tr><tr><td>七</td></tr></table></td></tr></table>',
    [
      text('一'),
      { kind: 'picture', source: 'https://a.example/b.png', label: '' },
      text('二'),
      text('三', { role: 'item', marker: '•' }),
      text('四', { role: 'item', marker: '•' }),
      text('五　六'),
      text('七'),
    ],
  ],
  [
    'lists that go on, lie within others, and have items of several paragraphs or none',
    '<ol start="3"><li><p>丙</p><p>又</p></li><ul><li>点</li></ul><li>丁<ol><li>子</li></ol></li><li></li></ol>' +
      '<p>间</p><ol><li value="7">庚</li><li>辛</li></ol>',
    [
      text('丙', { role: 'item', marker: '3.' }),
      text('又', { role: 'item', marker: '3.', goesOn: true }),
      text('点', { role: 'item', marker: '•' }),
      text('丁', { role: 'item', marker: '4.' }),
      text('子', { role: 'item', marker: '1.' }),
      text('间'),
      text('庚', { role: 'item', marker: '7.' }),
      text('辛', { role: 'item', marker: '8.' }),
    ],
  ],
  [
    'words that are struck out',
    '原价<s>199</s>98元，<span style="text-decoration: line-through">旧</span><del>词</del>',
    [
      text('', {
        runs: [
          { text: '原价' },
          { text: '199', isStruck: true },
          { text: '98元，' },
          { text: '旧词', isStruck: true },
        ],
      }),
    ],
  ],
  [
    'what editors wrap in a bold element that isn’t bold, and mark by weights of their own',
    '<b style="font-weight:normal"><p>一<span style="font-weight:700">二</span><strong>三</strong></p></b>' +
      '<p><b style="mso-bidi-font-weight:normal">四<i style="font-weight:lighter">五</i></b></p>',
    [
      text('', { runs: [{ text: '一' }, { text: '二三', isBold: true }] }),
      text('', {
        runs: [
          { text: '四', isBold: true },
          { text: '五', isItalic: true },
        ],
      }),
    ],
  ],
  [
    'the words of a form, but not its fields',
    '一<form>二<input value="a"><button>好</button><select><option>b</option></select></form>三',
    [text('一'), text('二'), text('三')],
  ],
  [
    'figures above and below the line, but words there as they are',
    '10<sup>3</sup>、10<sup><span>&minus;12</span></sup>、2<sup>n+1</sup>、H<sub>2</sub>O、10<sup>th</sup>、注<sup>[1]</sup>',
    [text('10³、10⁻¹²、2ⁿ⁺¹、H₂O、10th、注[1]')],
  ],
  [
    'pictures by whatever names them',
    '<img src="//a.example/b.png"><img src="/c.png"><img src="data:image/png;base64,iV">' +
      '<img src="data:image/gif;base64,R0" data-src="https://a.example/d.png"><img data-original="/e.png">' +
      '<img src="../../media/f.png"><img src="../wait.gif" data-src="https://a.example/g.png">',
    [
      'https://a.example/b.png',
      `${settings.host}/c.png`,
      'data:image/png;base64,iV',
      'https://a.example/d.png',
      `${settings.host}/e.png`,
      `${settings.host}/media/f.png`,
      'https://a.example/g.png',
    ].map((source) => ({ kind: 'picture', source, label: '' })),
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
      '<p onclick="alert(1)"><a href="javascript:alert(1)">a</a></p><img src="data:x"><img src=x onerror=alert(1)>' +
      '<img src="data:image/svg+xml;base64,PHN2Zz4="><img src="file:///a.png" data-src="javascript:alert(1)">',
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
