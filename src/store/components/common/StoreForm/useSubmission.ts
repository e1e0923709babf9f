import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import type { JsonRecord } from '@/framework/documents';
import { parseResponse } from '@/framework/hooks/parseResponse';
import { hasFailed } from '@/framework/requests/askHook';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { refuse } from '@/framework/toasts/topToasts';
import { unclear } from '@/framework/toasts/unclear';

export interface SubmissionProps {
  /** What the hook's input takes from the form's values, by the names of its fields. Without it, that is all of them. */
  parseInput?: { to?: JsonRecord };
  /** The screen's hook that takes the values. */
  context?: string | [string];
}

/**
 * Hands the values of a form to the screen's hook. The hook itself tells the customer what a service answers; that a
 * request failed is told here.
 */
export function useSubmission(
  { parseInput, context }: SubmissionProps,
  { setError }: UseFormReturn<JsonRecord>,
) {
  const { hooks = {} } = useExtension();
  const navigation = useNavigation();
  const [isLoading, setIsLoading] = useState(false);

  const onSubmit = async (values: JsonRecord) => {
    const [name = ''] = [context].flat();
    if (!Object.hasOwn(hooks, name)) {
      if (__DEV__) console.warn(`A form needs a hook of its screen, not "${name}"`);
      return;
    }
    setIsLoading(true);
    try {
      const input = parseInput?.to ? parseResponse(values, parseInput) : values;
      const results = await hooks[name]!({ ...input, hooks });
      if (hasFailed(results) && navigation.isFocused()) {
        refuse(unclear);
        setError('root', { message: unclear });
      }
    } finally {
      setIsLoading(false);
    }
    // Only a `context` in a list leads back, and only while the customer is still on the screen.
    if (Array.isArray(context) && name === 'useEditUserProfile' && navigation.isFocused()) {
      navigation.goBack();
    }
  };
  return { onSubmit, isLoading };
}
