/*
 * Hashes passwords with scrypt under a random salt, and checks a typed one by deriving its hash
 * again with the stored salt.
 */
import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';

/**
 * `promisify` can't pick the overload without options by itself, so the types are spelled out.
 */
const derive = promisify<string, Buffer, number, Buffer>(scrypt);

/** A password is kept as its salt and scrypt hash, "<salt>.<hash>". */
export async function hashPassword(password: string) {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}.${(await derive(password, salt, 32)).toString('hex')}`;
}

/**
 * False for a null password. Both hashes must have 32 bytes, as `timingSafeEqual` throws on
 * unequal lengths.
 */
export async function passwordFits(password: string, stored: string | null) {
  const [salt, hash] = (stored ?? '').split('.');
  if (!salt || !hash) return false;
  return timingSafeEqual(
    await derive(password, Buffer.from(salt, 'hex'), 32),
    Buffer.from(hash, 'hex'),
  );
}
