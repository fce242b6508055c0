/**
 * Draws the pictures of places: `node assets/drawings/make.mjs jingCafe`. README.md beside this file
 * tells how they are changed and added.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, relative } from 'node:path';
import { fail, root } from '../../scripts/run.mjs';
import { complaintAbout } from './check.mjs';
import { folders, pictures, sheets } from './pictures/places.mjs';
import { sampler } from './pictures/sampler.mjs';
import { render } from './render.mjs';
import { spreadOpacity } from './spreadOpacity.mjs';

const places = process.argv.slice(2);
const unknown = places.filter((place) => !pictures[place]);
if (places.length === 0 || unknown.length > 0) {
  fail(`Name one or more of these places: ${Object.keys(pictures).join(', ')}`);
}

const files = places.flatMap((place) =>
  Object.entries(pictures[place]).map(([name, draw]) => ({
    file: `${root}/${folders[place] ?? `assets/pictures/scenes/${place}`}/${name}`,
    svg: name.endsWith('.svg') ? spreadOpacity(draw()) : draw(),
  })),
);
const checks = `${root}/dist/drawings`;
const toLookAt = [
  { file: `${checks}/kit.webp`, svg: sampler(), quality: 0.8 },
  ...places.flatMap((place) =>
    Object.entries(sheets[place] ?? {}).map(([kind, draw]) => {
      const svg = draw();
      const isWide = Number(/ width="([\d.]+)"/.exec(svg)[1]) > 2000;
      return {
        file: `${checks}/${place}-${kind}.webp`,
        svg,
        width: isWide ? 1600 : 780,
        quality: 0.8,
      };
    }),
  ),
];

function write({ file, content }) {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
}

const complaints = [];
function keep({ file, svg, content = svg }) {
  // What a browser draws into a WebP is safe; a plain drawing must be so itself.
  const complaint = complaintAbout(relative(root, file), content);
  if (complaint) complaints.push(complaint);
  else write({ file, content });
}

const isPlain = ({ file }) => file.endsWith('.svg');
files.filter(isPlain).forEach(keep);
for await (const drawn of render(files.filter((file) => !isPlain(file)))) keep(drawn);
for await (const sheet of render(toLookAt)) write(sheet);

console.log(
  `Drew ${files.length - complaints.length} pictures. Look at them in ${relative(root, checks)}/.`,
);
if (complaints.length > 0) fail(complaints.join('\n'));
