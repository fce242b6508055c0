import { hasDevTools, recordCall } from './calls';

/**
 * Plays the outside app of a payment. The listener pays there, not here: when a test has it answer
 * that this is done, the payment service of the development server gets the money, and tells the
 * platform.
 */
export async function payOutside<Result extends object>(
  service: string,
  operation: string,
  args: [order: unknown],
  otherwise: Result,
): Promise<Result> {
  const result = await recordCall(service, operation, args, otherwise);
  const isDone = Object.values(result).some((code) => code === 0 || code === '9000');
  if (hasDevTools && isDone) {
    const body = JSON.stringify({ order: args[0] });
    await fetch('/__dev/payments', { method: 'POST', body }).catch(() => undefined);
  }
  return result;
}
