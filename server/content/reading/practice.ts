import { readFileSync } from 'node:fs';
import type { ArticleEntry } from './entry';

/** A cell as word processors write it: a paragraph of its own, and much about its looks. */
const cell = (words: string) =>
  `<td width="184" valign="top" style="width:138.3pt;border:solid windowtext 1.0pt;padding:0cm 5.4pt 0cm 5.4pt">
<p class="MsoNormal"><span style="font-family:宋体">${words}<span lang="EN-US"><o:p></o:p></span></span></p>
</td>`;

const table = (...rows: string[][]) =>
  `<table class="MsoTableGrid" border="1" cellspacing="0" cellpadding="0" style="border-collapse:collapse;border:none"><tbody>
${rows.map((cells) => `<tr style="mso-yfti-irow:0">\n${cells.map(cell).join('\n')}\n</tr>`).join('\n')}
</tbody></table>`;

/** A picture that came with the text, and not as a file of its own. */
function picture(name: string) {
  const file = readFileSync(`${__dirname}/../../pictures/drawn/pasted/${name}.png`, 'base64');
  return `<p class="MsoNormal" align="center" style="text-align:center"><img width="720" height="480" src="data:image/png;base64,${file}"/></p>`;
}

/** Pasted from a word processor, and not translated yet. */
export const practice: ArticleEntry = {
  id: 27,
  title: ['冰箱上的练琴表', ''],
  introduction: ['周六那一格写着：弹给猫听。', ''],
  by: [14],
  scene: '猫',
  published: '2025-11-15T20:00:00',
  body: [
    `母亲退休那年买了一架二手钢琴，又在电脑上给自己排了一张练琴的时间表，打印出来贴在冰箱上。我说可以替她排得好看些，她不肯，说格子是她一格一格拉的。所以我把它原样贴在这里。

${table(
  ['星期', '练什么', '多久'],
  ['周一', '音阶，只用右手', '十五分钟'],
  ['周二', '音阶，只用左手', '十五分钟'],
  ['周四', '《摇篮》第一页', '二十分钟'],
  ['周六', '弹给猫听', '看猫'],
)}

这张表执行了一个星期。周一的右手很顺利，周二的左手不大听话，周四她烧了一壶水，想等水开了再弹。

${picture('kettle')}

水开了三次。她说茶不能等，琴可以。

周六，猫听了两分钟，去窗台上睡了。母亲没有停，她说它睡着了也是在听，而且听得比我认真。

${picture('window')}

现在冰箱上换了一张纸，没有格子，只有四个字：想弹就弹。她每天都弹。`,
    '',
  ],
};
