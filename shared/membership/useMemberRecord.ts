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
  /** Called with each record that the server sends. */
  onReply?: () => void;
}

/**
 * Loads a record that depends on a membership, and corrects the profile when it shows that one
 * began or ended.
 */
export function useMemberRecord<Data extends MembershipFields>({
  onReply,
  ...options
}: MemberRecordOptions<Data>): LoadedRecord<Data> {
  return useRecord({
    ...options,
    needs: ['is_vip', 'is_music_vip'],
    onReply(record, userId) {
      onReply?.();
      if (getLayout() === 'phone') checkVipValid(record, userId);
      else checkVipOnTablet(record, userId);
    },
  });
}
