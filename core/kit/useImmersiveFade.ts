import { usePublished } from '@/core/navigation';
import { immersiveFade } from './immersiveFade';

/** How far the top of the page has faded, by what its content has told of its scrolling. */
export const useImmersiveFade = () => immersiveFade(usePublished<number>('scrollOffset') ?? 0);
