export { endSession, isSignedIn, mergeProfile, storeProfile } from './profile';
export { enter, refreshProfile, signOut } from './session';
export { onUserChange } from './userChange';
