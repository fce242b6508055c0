import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';
import { circlesNow, layers } from './scripts/layers.mjs';
import { look } from './scripts/look.mjs';

const app = ['index.ts', '{core,shared,phone,pad}/**/*.{ts,tsx}'];

export default tseslint.config(
  { ignores: ['node_modules/', 'dist/', '.expo/', 'android/', 'ios/'] },
  { linterOptions: { reportUnusedDisableDirectives: 'error' } },
  tseslint.configs.recommended,
  {
    rules: {
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      'max-lines': ['error', { max: 400, skipBlankLines: true, skipComments: true }],
      'no-console': 'off',
      'no-var': 'error',
      'object-shorthand': 'error',
      'prefer-const': 'error',
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
    },
  },
  { files: ['**/*.js'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  {
    files: app,
    plugins: { 'react-hooks': reactHooks, corvala: { rules: { layers, look } } },
    rules: {
      ...reactHooks.configs.flat.recommended.rules,
      'corvala/layers': ['error', { circles: circlesNow() }],
      'no-restricted-imports': [
        'error',
        {
          name: '@/core/state/actions',
          importNames: ['setMyProfile', 'resetMyProfile'],
          message: 'The profile is written by core/session alone.',
        },
        {
          name: 'react-native',
          importNames: ['Button', 'Pressable', 'TouchableHighlight', 'TouchableOpacity'],
          message: 'What can be pressed comes from core/kit: Pressable or touchables.',
        },
      ],
      'no-restricted-properties': [
        'error',
        { property: 'toSorted', message: 'The engine of devices lacks it: sort a copy.' },
      ],
    },
  },
  {
    files: [
      'core/session/profile.ts',
      'core/kit/{Pressable,touchables,moreTouchables}.tsx',
      '**/*.test.ts',
    ],
    rules: { 'no-restricted-imports': 'off' },
  },
  {
    // Screens arrange and word things. Only a feature's requests ask the server for something.
    files: ['{phone,pad}/**/*.{ts,tsx}', 'shared/**/*.tsx'],
    ignores: ['**/*.test.ts'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: 'Literal[value=/^https?:\\/\\/|\\/api\\/v\\d/]',
          message: 'A screen holds no URL: put it into the feature’s requests.ts.',
        },
      ],
    },
  },
  {
    // A busy machine is late: journeys wait for what a listener would see, and never look only once.
    files: ['journeys/*.journey.ts'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector:
            'AwaitExpression > CallExpression[callee.property.name=/^(boundingBox|count|inputValue|isDisabled|isVisible)$/]:not(CallExpression[callee.property.name="poll"] *)',
          message: 'Looks only once: use expect.poll, or gone, placeOf and others of walk.ts.',
        },
        {
          selector: 'CallExpression[callee.property.name="waitForTimeout"]',
          message: 'Too short on a busy machine, too long on others: wait for what comes.',
        },
        {
          selector: 'VariableDeclarator[id.name=/^(button|field|says)$/] > ArrowFunctionExpression',
          message: 'The one in walk.ts waits for the page that shows.',
        },
      ],
    },
  },
  {
    // Text sizes, colours and shadows come from the kit.
    files: ['{phone,pad,shared,core/frame}/**/*.{ts,tsx}'],
    ignores: ['**/*.test.ts'],
    rules: { 'corvala/look': 'error' },
  },
);
