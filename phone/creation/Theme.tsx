import { useEffect, useState } from 'react';
import { emit } from '@/core/events';
import { useAppState } from '@/core/state';
import { ThemePage } from '@/shared/themes/ThemePage';
import { RemovePosition, ThemeManagement } from './ThemeManagement';

/** A theme, with all that staff can do with it. */
export default function Theme() {
  const userId = useAppState((state) => state.my_profile.id);
  const [lists] = useState({ areOutdated: false });
  useEffect(
    () => () => {
      if (lists.areOutdated) emit('reloadThemes', {});
    },
    [lists],
  );
  return (
    <ThemePage
      tools={(theme, change) => (
        <ThemeManagement
          key={userId}
          theme={theme}
          change={change}
          onMoved={() => Object.assign(lists, { areOutdated: true })}
        />
      )}
      positionTools={(position, change) => <RemovePosition position={position} change={change} />}
    />
  );
}
