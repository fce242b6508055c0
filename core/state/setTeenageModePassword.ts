/** Keeps a new PIN as a salted hash, never as itself; "" removes it. */
export async function setTeenageModePassword(pin: string) {
  const { crypto } = await import('@/core/device/crypto');
  const teenage_mode_password = pin && (await crypto.hashSecret(pin));
  return { type: 'SET_TEENAGE_MODE_PASSWORD' as const, teenage_mode_password };
}
