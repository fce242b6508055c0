import { Linter } from 'eslint';
import { expect, test } from 'vitest';
import { look } from './look.mjs';

const complaints = (code: string) =>
  new Linter()
    .verify(code, {
      plugins: { corvala: { rules: { look } } },
      rules: { 'corvala/look': 2 },
      languageOptions: { parserOptions: { ecmaFeatures: { jsx: true } } },
    } as Linter.Config)
    .map(({ message }) => message);

test.each([
  ['a role', `<Text look="body" ink="soft">12</Text>`],
  ['other numbers', `s = { paddingTop: 12, width: sized(180) }`],
  ['colours of the theme', `s = { color: colors.ink, boxShadow: levels.floating.boxShadow }`],
  ['given sizes', `s = given({ title: { fontSize: 15.5, lineHeight: 22 } })`],
  [
    'given colours',
    `s = { color: given('#ffb349'), boxShadow: given('0 1px 2px rgba(0,0,0,.1)') }`,
  ],
  ['words that name colours', `s = { name: 'black', text: 'white' }`],
])('%s may stand in a screen', (_, code) => expect(complaints(code)).toEqual([]));

test.each([
  ['a text size', `s = { fontSize: 14 }`],
  ['a scaled text size', `s = { fontSize: sized(isPhone ? size : 16) }`],
  ['a colour', `<Icon color="#fff" />`],
  ['a colour’s name', `s = { backgroundColor: 'white' }`],
  ['a colour in a list', `paint(['rgba(0,0,0,0.5)'])`],
  ['a pieced colour', 's = { color: `rgba(0,0,0,${opacity})` }'],
  ['a shadow', `s = { boxShadow: '0 1px 2px' }`],
])('%s may not', (_, code) => expect(complaints(code)).toHaveLength(1));
