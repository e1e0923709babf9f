import { useEffect, useEffectEvent } from 'react';
import type { UseFormReturn } from 'react-hook-form';

/** Calls back whenever the customer changes a field of the form, but not when the app does. */
export function useOnTyping<Values extends object>(
  { subscribe }: Pick<UseFormReturn<Values>, 'subscribe'>,
  onTyping: () => void,
): void {
  const hear = useEffectEvent(onTyping);
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ type }) => {
          if (type === 'change') hear();
        },
      }),
    [subscribe],
  );
}
