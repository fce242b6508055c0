import { alipay } from '@/core/device/alipay';
import { info } from '@/core/device/info';
import { player } from '@/core/device/player';
import { qq } from '@/core/device/qq';
import { settings } from '@/core/device/settings';
import { wechat } from '@/core/device/wechat';
import { loadAhead } from '@/core/navigation/loadAhead';
import { MusicCache } from '@/core/server/musicCache';
import { onUserChange } from '@/core/session';
import { getState } from '@/core/state';
import { followPlayer } from '@/shared/playback/playerEvents';
import { checkPlayVipAudio, recheckPlaying } from '@/shared/playback/vipGate';
import { followSkin } from '@/shared/skins/skin';
import { checkNewVersion } from '@/shared/versions/checkNewVersion';
import { followNight } from './followNight';
import { retryUntilAnswered } from './retry';
import { getRecommendSearchWords } from './searchWords';
import { checkLoginStatus, followDoubts, followReturns } from './signInCheck';
import { followSleepTimer } from './sleepTimer';

const isPhone = info.layout === 'phone';

/** Starts what runs for the whole launch, once the first page is on the screen. */
export function launch() {
  void wechat.register(settings.wechatAppId, settings.wechatUniversalLink);
  void alipay.setScheme(settings.alipayScheme);
  followNight();

  void player.setRepeatMode(getState().play_mode === 1 ? 'track' : 'queue');
  followPlayer(isPhone ? checkPlayVipAudio : undefined);
  onUserChange('player', () => {
    // Music that is still loading was started by the previous user.
    if (player.getState() === 'loading') void player.pause();
    else if (isPhone) recheckPlaying();
  });
  followSleepTimer();
  followDoubts();
  followReturns();
  MusicCache.startCacheSessions();
  if (isPhone) followSkin();

  void loadAhead(['Album', 'IpDetail', 'MusicVideo', 'AboutUs', 'Instruction']);
  void retryUntilAnswered(checkLoginStatus, 2500);
  void retryUntilAnswered(getRecommendSearchWords, 3500);
  void retryUntilAnswered(checkNewVersion, 3000);
}

/** Sets up what may run only after the listener's consent. */
export function initServices() {
  player.setUp().catch((error: Error) => console.warn('player:', error.name));
  if (isPhone) void qq.giveConsent();
}
