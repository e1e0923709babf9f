import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

import { newId } from '../cart/newId';

/** It is new at each start of the server. Tokens from before don't count any more. */
const key = randomBytes(32);
const secondsOfDay = 24 * 60 * 60;

type Use = 'access' | 'refresh';

interface Claims {
  email: string;
  use: Use;
  /** In seconds since 1970. */
  exp: number;
}

interface TokenPair {
  accessToken: string;
  refreshToken: string;
}

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');
const sign = (text: string) => createHmac('sha256', key).update(text).digest();

/** What keeps a customer signed in: one token for a new cookie, and one for the next pair. */
export function createTokenPair(email: string, expiresInDays = 90): TokenPair {
  const exp = Math.floor(Date.now() / 1000 + expiresInDays * secondsOfDay);
  const token = (use: Use) => {
    const claims = { email, use, exp, jti: newId() };
    const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
    return `${text}.${sign(text).toString('base64url')}`;
  };
  return { accessToken: token('access'), refreshToken: token('refresh') };
}

/** Whom a token speaks for; throws in the words of the service when it speaks for nobody. */
export function readToken(token: string, use: Use): string {
  if (!token) throw new Error('Token inválido.');
  const [head, claims, signature, ...rest] = token.split('.');
  if (!head || !claims || !signature || rest.length > 0) {
    throw new Error('Error interno del servidor: jwt malformed');
  }
  const expected = sign(`${head}.${claims}`);
  const given = Buffer.from(signature, 'base64url');
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) {
    throw new Error('Error interno del servidor: invalid signature');
  }
  const known: Claims = JSON.parse(Buffer.from(claims, 'base64url').toString());
  if (known.use !== use || known.exp * 1000 <= Date.now()) throw new Error('Token inválido.');
  return known.email;
}
