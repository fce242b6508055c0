export const codeFont = { fontFamily: 'monospace' };
