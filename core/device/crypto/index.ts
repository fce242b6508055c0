import { pbkdf2Async } from '@noble/hashes/pbkdf2.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';

import { randomBytes } from './random';

const saltLength = 16;
const settings = { c: 2000, dkLen: 32 };

async function hash(secret: string, salt: string): Promise<string> {
  return `${salt}:${bytesToHex(await pbkdf2Async(sha256, secret, salt, settings))}`;
}

export const crypto = {
  randomHex: (length: number) => bytesToHex(randomBytes(length)),
  /** One text that holds a fresh salt and the hash, so the same secret never looks the same. */
  hashSecret: (secret: string) => hash(secret, crypto.randomHex(saltLength)),
  async isSecret(secret: string, hashed: string) {
    return (await hash(secret, hashed.split(':')[0] ?? '')) === hashed;
  },
};
