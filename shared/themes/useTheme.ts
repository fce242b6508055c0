import { useEffect } from 'react';
import { useAct } from '@/core/acting';
import { settings } from '@/core/device/settings';
import { showAlert } from '@/core/kit/overlay';
import { useRecord } from '@/core/loading';
import { usePublish } from '@/core/navigation';
import { textsNow } from '@/core/state/language';
import { readTheme, type ThemeRecord } from './records';
import { applyIn } from './requests';
import { withOwnApplication } from './rules';
import { applyTexts } from './texts';

/** Shows the text of an outcome, if it has one. */
export function tell(texts: Readonly<Record<string, string>>, outcome: string) {
  const message = texts[outcome];
  if (message) void showAlert({ message });
}

/** One theme, and what a musician does on its page. */
export function useTheme(id: number) {
  const load = useRecord<ThemeRecord>({ request: { path: ['theme', id] }, read: readTheme });
  const { record, change, loadNow } = load;

  const publish = usePublish();
  useEffect(() => {
    if (!record) return;
    const { theme_id, title, text: description } = record;
    publish({ theme: { theme_id, title, description, cover_image_url: settings.themeCoverUrl } });
  }, [publish, record]);

  const { run } = useAct();
  async function apply(proposalId: number) {
    const answer = await run(() => applyIn(proposalId));
    if (!answer) return;
    const { application, outcome } = answer;
    if (application) change((theme) => withOwnApplication(theme, proposalId, application));
    else if (outcome === 'unknown') void loadNow();
    else tell(textsNow(applyTexts), outcome);
  }

  return { load, apply: (proposalId: number) => void apply(proposalId) };
}
