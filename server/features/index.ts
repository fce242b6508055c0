/**
 * The features of the platform, a line for each. What several of them need stands outside of this
 * folder, as the works in `server/content` and the rules for money in `server/money`. A feature is a
 * file or folder here with its records, its routes and what it keeps:
 *
 *     const wishes = keep((_: User) => new Set<number>());
 *
 *     export const wishRoutes = [
 *       route('GET', 'wish', (call) => page(call, allWishes, (wish) => wishRecord(wish, call))),
 *       route(
 *         'POST',
 *         'wish/:id',
 *         forUser({ code: 62104 }, ({ user, params }) => {
 *           wishes(user).add(Number(params.id));
 *           return { code: 200 };
 *         }),
 *       ),
 *     ];
 */
export { accountRoutes } from './accounts';
export { addressRoutes } from './addresses';
export { albumRoutes } from './albums';
export { appointmentRoutes } from './appointments';
export { audioDramaRoutes } from './audioDramas';
export { coinRoutes } from './coins';
export { companionRoutes } from './companion';
export { compositionRoutes } from './compositions';
export { couponRoutes } from './coupons';
export { discoverRoutes } from './discover';
export { favoriteRoutes } from './favorites';
export { gameRoutes } from './games';
export { homeRoutes } from './home';
export { mediaRoutes } from './media';
export { membershipRoutes } from './memberships';
export { messageRoutes } from './messages';
export { orderRoutes } from './orders';
export { musicVideoRoutes } from './musicVideos';
export { paymentRoutes } from './payments';
export { playRoutes } from './plays';
export { profileRoutes } from './profiles';
export { progressRoutes } from './progress';
export { purchaseRoutes } from './purchases';
export { readingRoutes } from './reading';
export { reportRoutes } from './reports';
export { roomRoutes } from './rooms';
export { scoreRoutes } from './scores';
export { screenRoutes } from './screen';
export { searchRoutes } from './search';
export { shopRoutes } from './shop';
export { skinRoutes } from './skins/routes';
export { spaceRoutes } from './spaces';
export { startRoutes } from './start';
export { teamRoutes } from './team';
export { themeRoutes } from './themes';
export { todayRoutes } from './today';
export { updateRoutes } from './updates';
export { templeRoutes } from './temple';
export { uploadRoutes } from './uploads';
export { videoFileRoutes } from './videoFiles';
export { vipContentRoutes } from './vipContent';
