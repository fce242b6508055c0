import { showLoading } from '@/core/kit/overlay';

/** Covers the app while something runs, however that ends. `setText` changes the words meanwhile. */
export async function whileLoading<Result>(
  text: string,
  task: (setText: (text: string) => void) => Promise<Result>,
  color?: string,
): Promise<Result> {
  const hide = showLoading(text, color);
  try {
    return await task(hide.setText);
  } finally {
    hide();
  }
}
