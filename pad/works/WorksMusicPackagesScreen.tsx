export { MusicPackages as default } from './MusicPackages';
