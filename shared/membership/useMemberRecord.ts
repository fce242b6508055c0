import { useRecord, type LoadedRecord } from '@/core/loading';
import type { Reader } from '@/core/loading/read';
import type { Request } from '@/core/server/request';
import { getLayout } from '@/core/state';
import type { MembershipFields } from './records';
import { checkVipOnTablet, checkVipValid } from './sync';

interface MemberRecordOptions<Data> {
  request: Request | undefined;
  /** Keep it outside the component. */
  read: Reader<Data>;
  /** A music membership changes the record too. */
  followsMusicVip?: boolean;
}

/** A detail record that depends on a membership, and tells when one began or ended. */
export function useMemberRecord<Data extends MembershipFields>({
  followsMusicVip = false,
  ...options
}: MemberRecordOptions<Data>): LoadedRecord<Data> {
  return useRecord({
    ...options,
    needs: followsMusicVip ? ['is_vip', 'is_music_vip'] : ['is_vip'],
    onReply: getLayout() === 'phone' ? checkVipValid : checkVipOnTablet,
  });
}
