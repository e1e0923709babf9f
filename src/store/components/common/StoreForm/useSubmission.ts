import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { JsonRecord } from '@/framework/documents';
import { parseResponse } from '@/framework/hooks/parseResponse';
import { useExtension } from '@/framework/screens/ExtensionProvider';

export interface SubmissionProps {
  /** Where in the form's values the fields of the hook's input come from. */
  parseInput?: { to?: JsonRecord };
  /** The screen's hook that takes the values. */
  context?: string | [string];
}

/** Hands the values of a form to the screen's hook. What comes of it is for the hook to tell. */
export function useSubmission({ parseInput, context }: SubmissionProps) {
  const { hooks = {} } = useExtension();
  const navigation = useNavigation();
  const [isLoading, setIsLoading] = useState(false);

  const onSubmit = async (values: JsonRecord) => {
    const [name = ''] = [context].flat();
    if (!parseInput?.to || !Object.hasOwn(hooks, name)) {
      if (__DEV__) console.warn(`A form needs parseInput and a hook of its screen, not "${name}"`);
      return;
    }
    setIsLoading(true);
    try {
      await hooks[name]!({ ...parseResponse(values, parseInput), hooks });
    } finally {
      setIsLoading(false);
    }
    // Only the list form goes back. Whoever has left the screen meanwhile is not taken further.
    if (Array.isArray(context) && name === 'useEditUserProfile' && navigation.isFocused()) {
      navigation.goBack();
    }
  };
  return { onSubmit, isLoading };
}
