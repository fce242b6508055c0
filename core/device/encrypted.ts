import { settings } from './settings';

/**
 * The address by which the app itself loads a picture, a sound, a film or a file that the server
 * names. Devices load nothing unencrypted; only a developer's own server may speak that way.
 */
export const encrypted = (address: string) =>
  settings.host.startsWith('https:') ? address.replace(/^http:/i, 'https:') : address;
