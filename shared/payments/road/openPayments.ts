import { list, needed, record, text, type Read } from '@/core/loading/read';
import { keep } from '@/core/state/keep';
import { readWitness, type Witness } from './witness';

const readPayment = record({
  /** Name of what was to be paid, the same each time that it is. */
  thing: needed(text()),
  witness: needed(readWitness),
});
type OpenPayment = Read<typeof readPayment>;

function read(value: unknown) {
  const payments = list(readPayment)(value);
  return payments.length > 0 ? payments : undefined;
}

/**
 * The payments of a user of which the app doesn't know how they ended. They stand on the device
 * before anything is paid, so that they outlive a lost answer and a restart.
 */
const paymentsOf = (userId: number) =>
  keep<OpenPayment[]>(userId < 0 ? undefined : `@payments:open_${userId}`, {
    read,
    first: [],
    mends: true,
  });

export async function openWitnesses(userId: number, thing: string) {
  const payments = await paymentsOf(userId).get();
  return payments.filter((payment) => payment.thing === thing).map(({ witness }) => witness);
}

export const remember = (userId: number, thing: string, witness: Witness) =>
  paymentsOf(userId).change((payments) => [...payments, { thing, witness }]);

/** Forgets payments whose end is known, or without witnesses all of the same thing. */
export async function forget(userId: number, thing: string, witnesses?: readonly Witness[]) {
  const over = witnesses?.map((witness) => JSON.stringify(witness));
  const isOver = (payment: OpenPayment) =>
    payment.thing === thing && (!over || over.includes(JSON.stringify(payment.witness)));
  try {
    await paymentsOf(userId).change((payments) =>
      payments.some(isOver) ? payments.filter((payment) => !isOver(payment)) : payments,
    );
  } catch (error) {
    // It is asked for once more before the same is paid again, and nothing worse.
    console.warn('open payments:', (error as Error).name);
  }
}
