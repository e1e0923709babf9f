import { readSnapshot } from '@/framework/machines/snapshots';

/** Who is signed in, as last stored; nothing before the first change. Without credentials. */
export const loadAuthenticationXstate = () => readSnapshot('authentication');
