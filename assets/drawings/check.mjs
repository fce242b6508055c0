/** Elements and attributes that devices don't draw, or draw each in its own way. */
const unsafe =
  /<(filter|style|text|mask|image|pattern|foreignObject)\b|mix-blend| class=| opacity=/;

const largest = { svg: 6_000, webp: 153_600 };

/** What is wrong with the file of a finished picture, or undefined. */
export function complaintAbout(name, content) {
  const kind = name.split('.').at(-1);
  const [found] = (kind === 'svg' && unsafe.exec(content.toString())) || [];
  if (found) return `${name} uses ${found}, which not every device draws`;
  if (content.length > largest[kind]) return `${name} is larger than ${largest[kind]} bytes`;
}
