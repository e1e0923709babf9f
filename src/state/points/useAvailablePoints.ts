import { useIsFocused } from '@react-navigation/native';

import { askHookInTime } from '@/framework/requests/askHook';
import { logFailure } from '@/framework/requests/logFailure';
import { readPart } from '@/framework/requests/Reply';
import { useRenewedReading } from '@/framework/requests/useRenewedReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { amountOf } from '@/framework/utilities/amountOf';

import { askAsCustomer } from '../token/askAsCustomer';
import { readEntries } from './readPoints';

interface TotalPoints {
  result?: { data?: { puntos?: unknown }[] };
}

/**
 * How many points the member can use. They are read again when the customer comes back from another screen, where they
 * may have spent some, or to the app after a long time.
 */
export function useAvailablePoints() {
  const { hooks } = useExtension();
  const { reading, answer, readAgain } = useRenewedReading(
    async () =>
      readPart(
        readEntries(
          await logFailure(
            'error retrieving points',
            askAsCustomer(hooks, () => askHookInTime<TotalPoints>(hooks, 'useGetQPTotalPoints')),
          ),
        ),
        ([total]) => amountOf(total?.puntos) ?? 0,
      ),
    useIsFocused(),
  );

  return { reading, points: answer, readAgain };
}
