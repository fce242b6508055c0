/**
 * Whether an address gets an answer, whatever it says, unless the server itself is in trouble. What
 * lies on the device needs no line.
 */
export async function answers(url: string): Promise<boolean> {
  if (url.startsWith('file://')) return true;
  try {
    const { status } = await fetch(url, { method: 'HEAD', mode: 'no-cors', cache: 'no-store' });
    return status < 500;
  } catch {
    return false;
  }
}
