/*
 * Signs the customer in with an address and a password, and tells a hook of the screen what was
 * entered. On submit, `enter` and `tellHook` start together, under one `useBusy` that waits for
 * both. A refusal becomes the error of the field `password`, which typing in the form clears.
 */
import type { BlockNode, JsonRecord } from '@/framework/documents';
import { parseResponse } from '@/framework/hooks/parseResponse';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { enterAccount } from '@/state/signIn/enterAccount';
import { asEmailAddress } from '@/state/signIn/isEmailAddress';
import { FormBody } from '@/store/components/common/StoreForm/FormBody';
import { type FormProps, useFormFor } from '@/store/components/common/StoreForm/useFormFor';
import { useOnTyping } from '@/store/components/common/StoreForm/useOnTyping';
import type { SubmissionProps } from '@/store/components/common/StoreForm/useSubmission';
import { useBusy } from '@/store/components/common/useBusy';
import { useIsMounted } from '@/store/components/common/useIsMounted';

import { sayWrong } from './sayWrong';

/** A form that gets the customer in with its fields `login` and `password`. */
export function AuthTwoStoreForm(node: BlockNode) {
  const { context = '', parseInput, ...props }: FormProps & SubmissionProps = node.props ?? {};
  const { hooks } = useExtension();
  const form = useFormFor(props);
  const [isLoading, run] = useBusy();
  const isMounted = useIsMounted();

  // The error stands at the password, but the address may have been wrong: typing in either field clears it.
  useOnTyping(form, () => form.clearErrors('password'));

  async function enter({ login = '', password = '' }: JsonRecord) {
    const entry = { email: asEmailAddress(String(login)), password: String(password) };
    const wrong = await enterAccount('password', entry, hooks);
    // There is a text only after a refusal, and the form may be gone by the time it comes.
    if (wrong && isMounted.current) form.setError('password', { message: sayWrong(wrong) });
  }

  async function tellHook(values: JsonRecord) {
    // Without `parseInput.to` the hook gets nothing but `hooks`, which stands last below so that
    // no parsed value can replace it.
    const input = parseInput?.to ? parseResponse(values, parseInput) : {};
    await hooks[String(context)]?.({ ...input, hooks });
  }

  return (
    <FormBody
      node={node}
      form={form}
      onSubmit={(values) => run(() => Promise.all([enter(values), tellHook(values)]))}
      isLoading={isLoading}
    />
  );
}
