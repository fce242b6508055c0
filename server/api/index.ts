import { albumRoutes } from './albums';
import { favoriteRoutes } from './favorites';
import { homeRoutes } from './home';
import { messageRoutes } from './messages';
import { playRoutes } from './plays';
import { signInRoutes } from './signIn';
import { startRoutes } from './start';

/** The platform interface. A new part of it adds its routes here. */
export const apiRoutes = [
  ...startRoutes,
  ...signInRoutes,
  ...albumRoutes,
  ...homeRoutes,
  ...favoriteRoutes,
  ...messageRoutes,
  ...playRoutes,
];
