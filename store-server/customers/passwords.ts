import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

const hash = (password: string, salt: string) => scryptSync(password, salt, 32);

export function hashPassword(password: string): string {
  const salt = randomBytes(16).toString('hex');
  return `${salt}:${hash(password, salt).toString('hex')}`;
}

export function isPassword(password: string, hashed: string): boolean {
  const [salt = '', expected = ''] = hashed.split(':');
  return timingSafeEqual(hash(password, salt), Buffer.from(expected, 'hex'));
}
