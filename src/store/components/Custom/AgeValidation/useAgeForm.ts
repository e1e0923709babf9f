import { useState } from 'react';

import { useExtension } from '@/framework/screens/ExtensionProvider';
import {
  type AgeOutcome,
  setCustomDataValidationAge,
} from '@/state/checkout/age/setCustomDataValidationAge';
import type { AgeProof } from '@/state/checkout/age/useAgeNoted';
import { useBusy } from '@/store/components/common/useBusy';
import { useIsMounted } from '@/store/components/common/useIsMounted';

import { type AgeField, changeField, emptyForm, findMissing, hasErrors } from './ageForm';

/** What the customer has said of their age, and what becomes of it. */
export function useAgeForm(onSuccess: () => void) {
  const { hooks } = useExtension();
  const [form, setForm] = useState(emptyForm);
  const [outcome, setOutcome] = useState<AgeOutcome>();
  const [isSending, send] = useBusy();
  const isMounted = useIsMounted();

  async function confirm() {
    const next = await setCustomDataValidationAge(form.values as AgeProof, hooks);
    if (!isMounted.current) return;
    setOutcome(next);
    // With "in-cart-only" the order has the confirmation, and only saving it for later has failed. A second failure of
    // that doesn't keep the customer from buying.
    if (next === 'confirmed' || (next === 'in-cart-only' && outcome === next)) onSuccess();
  }

  function handleConfirm() {
    const checked = findMissing(form);
    setForm(checked);
    if (!hasErrors(checked)) send(confirm);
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
