export interface StorageStatus {
  success: boolean;
  error?: unknown;
}

/** JSON values under text keys. No operation rejects: a failure comes back as a status. */
export declare const storageHelper: {
  removeValue(key: string): Promise<StorageStatus>;
  /** The value; null when the key holds nothing; a status with `success` false when it can't be read. */
  getData(key: string): Promise<any>;
  storeData(key: string, value: unknown): Promise<StorageStatus>;
};
