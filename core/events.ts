import { createEmitter } from './emitter';

/** Every app-wide event with what it carries. */
export interface EventPayloads {
  unlockVip: Record<string, never>;
  productPaySuccess: Record<string, never>;
  /** A piece was put into the cart, or may have been. */
  onAddToCart: Record<string, never>;
  /** An order was written or paid, or may have been. */
  onChangeOrders: Record<string, never>;
  BottomBarDisplay: { display: boolean };
  showLandscapeShortVideoCompMenu: undefined;
  onChangeMusicFavoriteState:
    | { type: 'add'; data: { favorite_music_id: number } }
    | { type: 'remove'; favorite_music_id: number };
  onChangeAlbumFavoriteState: {
    type: 'add' | 'remove';
    album: {
      album_id: number;
      chinese_title: string;
      traditional_chinese_title?: string;
      album_image_url: string;
    };
  };
  /** The session may have ended, or its user have changed on another device. */
  sessionDoubted: undefined;
  /** The server shows other messages from now on. */
  onChangeShielded: Record<string, never>;
  /**
   * The address book has changed. If an address was corrected, `now` is what it says since then. One
   * that comes without `now` is gone, or nobody knows what it says.
   */
  onSaveAddress: {
    address_id?: number;
    now?: Record<'full_name' | 'phone' | 'detail', string>;
  };
  onAddComposeTask: { task_id: number };
  onSetZivraMuseTopTabs: { swipeEnabled: boolean };
  reloadThemes: Record<string, never>;
  changedTimer: { changeType: 'hour' | 'minute'; hour: number; minute: number; time: number };
  timerRun: { countDown: number };
  timerReach: { countDownInitValue: number };
  toggleWorkhubSearchBar: { visible: boolean };
  SideBarDisplay: { display: boolean };
  showZivraMovieDetailMenu: undefined;
  showMusicSpaceAlert: undefined;
  themeFallingVisible: { visible: boolean };
  toggleAlbumSearchBar: { visible: boolean };
}

export type EventName = keyof EventPayloads;

/** The events that several features share by a key. @public */
export const AppEvents = {
  onThemeFallingVisible: 'themeFallingVisible',
  onToggleAlbumSearchBar: 'toggleAlbumSearchBar',
  onToggleWorkhubSearchBar: 'toggleWorkhubSearchBar',
  onProductPaySuccess: 'productPaySuccess',
} as const satisfies Record<string, EventName>;

const events = createEmitter<EventPayloads>('event');

/** Calls `listener` at each event of that name until the returned function is called. */
export const { listen } = events;

/** Returns after every listener registered at that moment has been called, in order. */
export const emit = <Name extends EventName>(
  name: Name,
  ...[payload]: EventPayloads[Name] extends undefined ? [] : [EventPayloads[Name]]
) => events.emit(name, payload as EventPayloads[Name]);
