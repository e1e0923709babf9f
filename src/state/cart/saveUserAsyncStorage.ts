import { storageHelper } from '@/framework/storage/storageHelper';
import { reportError } from '@/framework/telemetry/reportError';

import { loadAuthenticationXstate } from './rules/loadAuthenticationXstate';
import type { CartStoreState } from './CartStoreState';

const attributes = {
  service: 'saveUserAsyncStorage',
  operation: 'USER_DATA_RECOVERY',
  component: 'saveUserAsyncStorage',
};

/** Reads the signed-in customer from the device's storage, and hands them to `saveUser`. */
export async function saveUserAsyncStorage(saveUser: CartStoreState['saveUser']): Promise<void> {
  try {
    const snapshot = await loadAuthenticationXstate();
    if (snapshot) {
      saveUser(snapshot.context.user as CartStoreState['user']);
      return;
    }
    // A snapshot that can't be read counts as none.
    const stored = await storageHelper.getData('authentication-xstate');
    if (stored?.success === false) throw stored.error;
    reportError({
      segment: 'DATA_ERRORS',
      tipo: 'NO_AUTH_DATA_FOUND',
      mensaje: 'No se encontraron datos de autenticación en el dispositivo',
      attributes: {
        ...attributes,
        description: 'La lectura de authentication-xstate no devolvió nada',
        severity: 'LOW',
        storage_key: 'authentication-xstate',
      },
    });
  } catch (error) {
    const { message } = error as Error;
    reportError({
      segment: 'SYSTEM_ERRORS',
      tipo: 'ASYNC_STORAGE_ACCESS_ERROR',
      mensaje: 'Falló la lectura de los datos de autenticación en el dispositivo',
      attributes: {
        ...attributes,
        description: `Error inesperado en saveUserAsyncStorage: ${message}`,
        severity: 'HIGH',
        error_message: message,
      },
    });
  }
}
