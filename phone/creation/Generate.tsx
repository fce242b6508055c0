import { SafeAreaWrapper } from '@/core/kit/safeArea';
import ZivraMuse from './ZivraMuse';

/** The composition tool by itself, without the bar of tabs that keeps it clear of the window's top. */
export default function Generate() {
  return (
    <SafeAreaWrapper edges={['top']}>
      <ZivraMuse />
    </SafeAreaWrapper>
  );
}
