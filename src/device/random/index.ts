/** A whole number from 0 to `limit` - 1, each as likely as the others, from a secure source. */
export declare function secureRandomInt(limit: number): number;
