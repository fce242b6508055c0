import { openNamedRoute } from '@/core/navigation';

/** Opens somebody's page. It begins with the picture and name that were pressed. */
export const openProfile = (person: { user: { username: string } }) =>
  openNamedRoute('Profile', { username: person.user.username }, person);
