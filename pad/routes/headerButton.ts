import type * as Buttons from '@/pad/shell/headerButtons';

/** The code of the header's buttons comes with the first page that has one. */
export const headerButton = (name: keyof typeof Buttons) => async () => {
  const buttons = await import('@/pad/shell/headerButtons');
  return { default: buttons[name] };
};
