import { useList } from '@/core/loading';
import { useLoadedAhead } from '@/core/navigation/loadAhead';
import { readIp, type IpRecord } from './records';
import { isHere, isListed, isNamedPage } from './rules';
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
  const items = ips.items.filter((ip) => isHere(ip) && isListed(ip, switches));
  useLoadedAhead(items.filter(isNamedPage).map((ip) => ip.screen_name ?? ''));
  return { ...ips, items };
}
