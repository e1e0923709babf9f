import { secureRandomInt } from '@/device/random';

const kinds = [
  'abcdefghijklmnopqrstuvwxyz',
  'ABCDEFGHIJKLMNOPQRSTUVWXYZ',
  "$@/{}[]'.,%^*()_+=",
  '0123456789',
];

/** A password with a run of each kind of character, a quarter of the length each, rounded up. */
export function randomPassword(length: number): string {
  const runLength = Math.max(0, Math.ceil(length / 4));
  const runs = kinds.map((kind) =>
    Array.from({ length: runLength }, () => kind[secureRandomInt(kind.length)]).join(''),
  );
  let password = '';
  while (runs.length > 0) password += runs.splice(secureRandomInt(runs.length), 1)[0];
  return password;
}
