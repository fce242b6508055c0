const colour = /^#[\da-f]{3,8}$|\b(rgb|hsl)a?\(/i;
const colourName = /^(white|black|gr[ae]y|red|green|blue|orange|yellow)$/;
const textSizes = new Set(['fontSize', 'lineHeight']);
const shadows = /^(boxShadow|textShadow\w*|shadow[A-Z]\w*|elevation)$/;

const advice = {
  size: 'Give the text a role: <Text look="…">. A size that comes with the screen goes into given(…).',
  colour:
    'Take a colour of the kit’s theme. One that comes with the screen or paints a picture goes into given(…).',
  shadow: 'Take a level of the kit’s theme; the shadows of a picture go into given(…).',
};

const nameOf = (node) =>
  node.type === 'JSXAttribute' ? node.name.name : (node.key?.name ?? node.key?.value);

/** The property that a value is written for: `fontSize` in `{ fontSize: sized(isPhone ? 14 : 16) }`. */
function purposeOf(node) {
  for (let at = node; at; at = at.parent) {
    if (at.type === 'CallExpression' && at.callee.name === 'given') return { isGiven: true };
    if (at.type === 'Property' || at.type === 'JSXAttribute') {
      // Not written for a property here, but an outer expression may still be marked by `given`.
      const { isGiven } = purposeOf(at.parent);
      return { isGiven, name: nameOf(at) };
    }
  }
  return {};
}

function faultOf(value, name = '') {
  if (typeof value === 'number') return textSizes.has(name) ? 'size' : undefined;
  if (typeof value !== 'string') return undefined;
  if (shadows.test(name) && value !== 'none') return 'shadow';
  if (colour.test(value)) return 'colour';
  return /color$/i.test(name) && colourName.test(value) ? 'colour' : undefined;
}

/** An ESLint rule that leaves text sizes, colours and shadows to the interface kit. */
export const look = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    function check(node, value) {
      const { isGiven, name } = purposeOf(node);
      const fault = !isGiven && faultOf(value, name);
      if (fault) context.report({ node, message: advice[fault] });
    }
    return {
      Literal: (node) => check(node, node.value),
      TemplateElement: (node) => check(node, node.value.raw),
    };
  },
};
