/** What styles are most often spread from. */

export const centred = { justifyContent: 'center', alignItems: 'center' };
export const row = { flexDirection: 'row' };
/** A row that keeps its ends apart. */
export const spacedRow = { ...row, justifyContent: 'space-between', alignItems: 'center' };
export const absolute = { position: 'absolute' };
