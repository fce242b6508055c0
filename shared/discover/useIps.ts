import { useList } from '@/core/loading';
import { readIp, type IpRecord } from './records';
import { isListed } from './rules';
import { useSwitches } from './useIp';

const PAGE = 20;

export const idOf = ({ influential_property_id }: IpRecord) => influential_property_id;

/** All stories and places, without those that the server's switches hide. */
export function useIps() {
  const ips = useList({
    request: { path: ['influential_property'], query: { limit: PAGE, order_by: 'index' } },
    read: readIp,
    idOf,
  });
  const switches = useSwitches();
  return { ...ips, items: ips.items.filter((ip) => isListed(ip, switches)) };
}
