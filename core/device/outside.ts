import { requireOptionalNativeModule } from 'expo';

type NativeService = Record<string, ((...args: unknown[]) => Promise<unknown>) | undefined>;

/**
 * Asks another company's app or service through its native module, named like `CorvalaWechat`.
 * A build without that module gets `otherwise`.
 */
export async function askOutside<T>(
  service: string,
  operation: string,
  args: unknown[],
  otherwise: T,
): Promise<T> {
  const name = `Corvala${service.charAt(0).toUpperCase()}${service.slice(1)}`;
  const ask = requireOptionalNativeModule<NativeService>(name)?.[operation];
  return ask ? ((await ask(...args)) as T) : otherwise;
}
