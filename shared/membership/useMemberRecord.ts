import { useEffect, useEffectEvent, useState } from 'react';
import type { RecordLoad } from '@/core/kit/page/load';
import { getLayout, useAppState } from '@/core/state';
import type { MembershipFields } from './records';
import { checkVipOnTablet, checkVipValid } from './sync';

type Id = string | number;

interface MemberRecordOptions<Data> {
  id: Id;
  /** Keep it outside the component: another function loads anew. */
  load: (id: Id) => Promise<Data | undefined>;
  onLoaded?: (record: Data) => void;
  /** A music membership changes the record too. */
  followsMusicVip?: boolean;
}

interface Loaded<Data> {
  /** Nothing while the first load runs and after one that failed. */
  record?: Data;
  hasFailed: boolean;
}

/**
 * A detail record that depends on who asks. It loads again when somebody signs in or out and when
 * a membership begins or ends; meanwhile the old one stays. The load that started last wins.
 */
export function useMemberRecord<Data extends MembershipFields>({
  id,
  load,
  onLoaded,
  followsMusicVip = false,
}: MemberRecordOptions<Data>): RecordLoad<Data> {
  const [loaded, setLoaded] = useState<Loaded<Data>>({ hasFailed: false });
  const profileId = useAppState((state) => state.my_profile.id);
  const isVip = useAppState((state) => state.my_profile.is_vip);
  const isMusicVip = useAppState(
    (state) => followsMusicVip && Boolean(state.my_profile.is_music_vip),
  );

  const take = useEffectEvent((record: Data, askedBy: number) => {
    setLoaded({ record, hasFailed: false });
    onLoaded?.(record);
    const check = getLayout() === 'phone' ? checkVipValid : checkVipOnTablet;
    check(record, askedBy);
  });

  useEffect(() => {
    let isLatest = true;
    load(id).then((record) => {
      if (!isLatest) return;
      if (record) take(record, profileId);
      else setLoaded({ hasFailed: true });
    });
    return () => {
      isLatest = false;
    };
  }, [id, load, profileId, isVip, isMusicVip]);

  const { record, hasFailed } = loaded;
  return { record, status: record ? 'loaded' : hasFailed ? 'failed' : 'loading' };
}
