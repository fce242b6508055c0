import { useSmartList } from '@/shared/smartList/useSmartList';
import { CategoryShell } from './CategoryShell';
import { SmartList } from './SmartList';

export default function WorksSmartListScreen() {
  return (
    <CategoryShell>
      <SmartList list={useSmartList()} />
    </CategoryShell>
  );
}
