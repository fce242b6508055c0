import { accountRoutes } from './accounts';
import { albumRoutes } from './albums';
import { favoriteRoutes } from './favorites';
import { homeRoutes } from './home';
import { identityRoutes } from './identities';
import { messageRoutes } from './messages';
import { playRoutes } from './plays';
import { reportRoutes } from './reports';
import { skinRoutes } from './skins';
import { startRoutes } from './start';

/** The platform interface. A new part of it adds its routes here. */
export const apiRoutes = [
  ...startRoutes,
  ...accountRoutes,
  ...identityRoutes,
  ...albumRoutes,
  ...homeRoutes,
  ...favoriteRoutes,
  ...messageRoutes,
  ...playRoutes,
  ...reportRoutes,
  ...skinRoutes,
];
