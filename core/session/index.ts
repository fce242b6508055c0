export { endSession, isSignedIn, mergeProfile } from './profile';
export { enter, refreshProfile, signOut } from './session';
export { onUserChange } from './userChange';
