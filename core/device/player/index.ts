import { network } from '../network';
import { answers } from './answers';
import { openOutput } from './output';
import { createPlayer } from './queue';

export type * from './types';

export const player = createPlayer(openOutput, network, answers);

// Browser tests look into the queue.
if (globalThis.corvalaDevice) globalThis.corvalaDevice.player = player;
