import { animationRoutes } from './animations';
import { filmRoutes } from './films';
import { seriesRoutes } from './series';

/** All that is watched: films, series and animations. */
export const screenRoutes = [...filmRoutes, ...seriesRoutes, ...animationRoutes];
