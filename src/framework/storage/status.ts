export interface StorageStatus {
  success: boolean;
  error?: unknown;
}

/** The operation's value, or its failure as a status. */
export async function valueOrStatus<Value>(
  operation: () => Promise<Value>,
): Promise<Value | StorageStatus> {
  try {
    return await operation();
  } catch (error) {
    return { success: false, error };
  }
}

export function statusOf(operation: () => Promise<unknown>): Promise<StorageStatus> {
  return valueOrStatus(async () => {
    await operation();
    return { success: true };
  });
}
