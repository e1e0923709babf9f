import * as SecureStore from 'expo-secure-store';

import type { KeyValueStorage } from '../storage/types';
import { takeTurns } from '../takeTurns';

/** The app also runs while the phone is locked. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };
const read = (key: string) => SecureStore.getItemAsync(key, options);
const write = (key: string, text: string) => SecureStore.setItemAsync(key, text, options);
const remove = (key: string) => SecureStore.deleteItemAsync(key, options);

/** The phone takes values of less than 2 KB. A character outside ASCII has up to four bytes. */
const pieces = /[\x00-\x7f]{1,2000}|[^]{1,500}/gu;

/**
 * Under a value's key lies its head: "=" and a short text, or the set ("a" or "b") and the number of the
 * pieces of a long one. The next text goes into the other set before the head names it, so that an
 * interrupted write leaves the old text whole. An earlier version of the app has stored its texts without the "=".
 */
const isInPieces = (head: string | null) => /^[ab]\d+$/.test(head ?? '');

/** Phones lose keys: a head that can't be read any more must not keep a new one out. */
const replacedHead = (key: string) => read(key).catch(() => null);

const pieceKeys = (key: string, head: string | null) =>
  isInPieces(head)
    ? Array.from({ length: Number(head!.slice(1)) }, (_, index) => `${key}.${head![0]}.${index}`)
    : [];

const inTurn = takeTurns();

/** The phone's encrypted credential storage. Values of any length; keys of letters, digits and "._-". */
export const protectedStorage: KeyValueStorage = {
  getItem: (key) =>
    inTurn(async () => {
      const head = await read(key);
      if (!isInPieces(head)) return head && head.replace(/^=/, '');
      const texts = await Promise.all(pieceKeys(key, head).map(read));
      return texts.includes(null) ? null : texts.join('');
    }),

  setItem: (key, text) =>
    inTurn(async () => {
      const oldHead = await replacedHead(key);
      const texts = text.match(pieces) ?? [];
      const set = oldHead?.startsWith('a') ? 'b' : 'a';
      const head = texts.length > 1 ? `${set}${texts.length}` : `=${text}`;
      await Promise.all(pieceKeys(key, head).map((piece, index) => write(piece, texts[index]!)));
      await write(key, head);
      await Promise.all(pieceKeys(key, oldHead).map(remove));
    }),

  removeItem: (key) =>
    inTurn(async () => {
      const head = await replacedHead(key);
      await remove(key);
      await Promise.all(pieceKeys(key, head).map(remove));
    }),
};
