import { info } from '@/core/device/info';
import { useChineseScript, type ChineseScript } from '@/core/kit/chineseScript/useChineseScript';
import { useLanguage } from '@/core/state/language';

/**
 * What users write for a theme comes in one script. Tablets turn it into the reader's, phones show
 * it as it was written.
 */
export const useThemeScript: () => ChineseScript | undefined =
  info.layout === 'phone' ? () => undefined : useChineseScript;

export function useThemeText(): (text: string) => string {
  const script = useThemeScript();
  const language = useLanguage();
  return (text) => script?.adjustTextWithLang(text, language) ?? text;
}
