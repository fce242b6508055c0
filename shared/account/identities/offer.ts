import { onUserChange } from '@/core/session';
import type { Identity, Provider } from '../records';

/**
 * Whom another service has named and who has no account here yet. Kept beside the route: whoever
 * holds an identity can claim it, so it must not stand in an address.
 */
let offer: { provider: Provider; identity: Identity } | undefined;

export function offerIdentity(provider: Provider, identity: Identity) {
  offer = { provider, identity };
}

export const offeredIdentity = (provider: Provider) =>
  offer?.provider === provider ? offer.identity : undefined;

export function forgetOffer() {
  offer = undefined;
}

onUserChange('offered identity', forgetOffer);
