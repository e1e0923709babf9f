const characters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** A random name for keys and ids; not for secrets. */
export function makeid(length: number): string {
  let id = '';
  while (id.length < length) id += characters[Math.floor(Math.random() * characters.length)];
  return id;
}
