import { onUserChange } from '@/core/session';
import type { Identity, Provider } from '../records';

/**
 * The identity of somebody who has no account here yet. It must never stand in an address, as
 * whoever holds it can claim it.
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
