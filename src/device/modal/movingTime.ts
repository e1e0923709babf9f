/** How long a window comes and goes, during which the system opens none beside or within it. */
export const movingTime: number = 0;
