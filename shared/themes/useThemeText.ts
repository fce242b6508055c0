import { info } from '@/core/device/info';
import { useChineseScript } from '@/core/kit/chineseScript/useChineseScript';
import { useLanguage } from '@/core/state/language';

type Convert = (text: string) => string;

const asWritten = (): Convert => (text) => text;

function useReadersScript(): Convert {
  const { adjustTextWithLang } = useChineseScript();
  const language = useLanguage();
  return (text) => adjustTextWithLang(text, language);
}

/**
 * What users write for a theme comes in one script. Tablets turn it into the reader's, phones show
 * it as it was written.
 */
export const useThemeText = info.layout === 'phone' ? asWritten : useReadersScript;
