import { useList } from '@/core/loading';
import { readIp, type IpRecord } from './records';
import { isHere, isListed } from './rules';
import { useSwitches } from './useIp';

const PAGE = 20;

export const idOf = ({ influential_property_id }: IpRecord) => influential_property_id;

/** All stories and places, without those that this device or the server's switches lack. */
export function useIps() {
  const ips = useList({
    request: { path: ['influential_property'], query: { limit: PAGE, order_by: 'index' } },
    read: readIp,
    idOf,
  });
  const switches = useSwitches();
  return { ...ips, items: ips.items.filter((ip) => isHere(ip) && isListed(ip, switches)) };
}
