import { network } from '../network';
import { ask } from './ask';
import { openOutput } from './output';
import { createPlayer } from './queue';

export type * from './types';

export const player = createPlayer(openOutput, network, ask);

// Browser tests look into the queue.
if (globalThis.corvalaDevice) globalThis.corvalaDevice.player = player;
