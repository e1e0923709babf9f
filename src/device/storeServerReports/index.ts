/**
 * In a browser no vendor's SDK runs. What they would be told goes to the local store server instead,
 * where people and tests can read it. Never throws, never waits.
 */
export declare function tellStoreServer(service: string, report: Record<string, unknown>): void;
