export { endSession, isSignedIn, mergeProfile, storeProfile } from './profile';
export { enter, refreshProfile, refreshProfileSurely, signOut } from './session';
export { onUserChange } from './userChange';
