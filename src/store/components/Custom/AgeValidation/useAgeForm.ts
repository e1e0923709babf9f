import { useRef, useState } from 'react';

import { useExtension } from '@/framework/screens/ExtensionProvider';
import { type AgeOutcome, type AgeProof, confirmAge } from '@/state/checkout/age/confirmAge';
import { useIsMounted } from '@/store/components/common/useIsMounted';

import { type AgeField, changeField, emptyForm, findMissing, hasErrors } from './ageForm';

/** What the customer has said of their age, and what becomes of it. */
export function useAgeForm(onSuccess: () => void) {
  const { hooks } = useExtension();
  const [form, setForm] = useState(emptyForm);
  const [outcome, setOutcome] = useState<AgeOutcome>();
  const [isSending, setIsSending] = useState(false);
  const isMounted = useIsMounted();
  // A second tap can come before the button is drawn as busy.
  const isBusy = useRef(false);

  async function handleConfirm() {
    const checked = findMissing(form);
    setForm(checked);
    if (hasErrors(checked) || isBusy.current) return;
    isBusy.current = true;
    setIsSending(true);
    const next = await confirmAge(form.values as AgeProof, hooks);
    isBusy.current = false;
    if (!isMounted.current) return;
    setIsSending(false);
    setOutcome(next);
    // The order will carry what its cart has. Nobody is kept from buying by a record that fails again.
    if (next === 'confirmed' || (next === 'in-cart-only' && outcome === next)) onSuccess();
  }

  return {
    ...form,
    isSending,
    hasFailed: !isSending && outcome !== undefined && outcome !== 'confirmed',
    handleInputChange: <Field extends AgeField>(field: Field, value: AgeProof[Field]) =>
      setForm((now) => changeField(now, { [field]: value })),
    handleConfirm,
  };
}
