import { useEffect, useState } from 'react';
import { appleSignIn } from '@/core/device/appleSignIn';
import { info } from '@/core/device/info';
import { wechat } from '@/core/device/wechat';

/**
 * The services that this device can ask. Only iOS tells whether WeChat is there; elsewhere it is
 * always offered.
 */
export function useProviders() {
  const [available, setAvailable] = useState({ wechat: true, apple: info.os === 'ios' });
  useEffect(() => {
    if (info.os !== 'ios') return;
    const tell = (service: 'wechat' | 'apple') => (isThere: boolean) =>
      setAvailable((before) => ({ ...before, [service]: isThere }));
    void wechat.isInstalled().then(tell('wechat'));
    appleSignIn.isAvailable().then(tell('apple'), () => {});
  }, []);
  return available;
}
