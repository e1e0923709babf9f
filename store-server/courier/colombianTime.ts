const behind = 5 * 3_600_000;

/** A moment as Colombia's clocks show it, in the UTC fields of a date. */
export const colombianTime = (moment: Date): Date => new Date(moment.getTime() - behind);

/** The moment at which Colombia's clocks show that. */
export const fromColombianTime = (shown: Date): Date => new Date(shown.getTime() + behind);
