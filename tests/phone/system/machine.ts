import type { Machine } from './types';

/** Given to the system when it is switched on. */
declare const machine: Machine;

const given = machine;
export { given as machine };

export const isAndroid = machine.name === 'android';
