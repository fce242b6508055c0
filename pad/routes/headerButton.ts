import type * as Buttons from '@/pad/shell/headerButtons';

/** A button for a header. The code of all these is loaded with the first page that has one. */
export const headerButton = (name: keyof typeof Buttons) => async () => {
  const buttons = await import('@/pad/shell/headerButtons');
  return { default: buttons[name] };
};
