/*
 * Turns a press on the save button into one attempt at saving, and its outcome into what the
 * customer sees. The entered values go through the signed-in try to saveMyData, and the outcome
 * decides among silence, a request to verify the document, a failure notice with a report, or
 * success with a way back to the profile. The form context is told through its setters, while the
 * advice for the button is state of this hook.
 */
import { useState } from 'react';

import { linkTo } from '@/framework/navigation/linkTo';
import { watchForLeaving } from '@/framework/navigation/watchForLeaving';
import { useEngine } from '@/framework/screens/EngineProvider';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { refuse, tell } from '@/framework/toasts/topToasts';
import { useCartStore } from '@/state/cart/useCartStore';
import { type SaveStep, saveMyData } from '@/state/myData/saveMyData';
import { getApiUrl, UserDataSaveError } from '@/state/myData/UserDataSaveError';
import type { UserFormData } from '@/state/myData/UserFormData';
import { reportForCustomer } from '@/state/session/reportForCustomer';
import { useSignedInTry } from '@/state/token/useSignedInTry';
import { useBusy } from '@/store/components/common/useBusy';

import { useForm } from './FormProvider';

/** What customers hear of a step that failed, and what stands beside the button until the next press. */
const failures: Record<SaveStep, [message: string, whatNow: string]> = {
  useGetPersonalData: [
    'Error al guardar los datos de usuario',
    'No guardamos tus cambios. Inténtalo otra vez.',
  ],
  useGetHaveData: [
    'Error al verificar tu documento',
    'No guardamos tus cambios. Inténtalo otra vez.',
  ],
  useSetClientProfileData: [
    'Error al guardar los datos de usuario en el orderForm',
    'No pudimos guardar tus cambios. Inténtalo otra vez.',
  ],
  useSetPersonalData: [
    'Error al guardar los datos de usuario',
    'Guardamos tu nombre, documento y celular. Falta lo demás: inténtalo otra vez.',
  ],
  useSetBillingAddress: [
    'Error al guardar la dirección de usuario',
    'Guardamos tus datos, pero no tu dirección. Inténtalo otra vez.',
  ],
};

/** Saves the form, and leads back to the account. */
export function useSaveMyData() {
  const { hooks } = useExtension();
  const { rawHooks } = useEngine();
  const { userType, setShowValidate, setRefreshData } = useForm();
  const [isSaving, run] = useBusy();
  const tryAsCustomer = useSignedInTry();
  const [whatNow, setWhatNow] = useState<string>();

  async function save(data: UserFormData, entered: Partial<UserFormData>) {
    // Taken before the first await, so that hasLeft can tell after a slow save whether the
    // customer is still here to be led on.
    const hasLeft = watchForLeaving();
    setWhatNow(undefined);
    // A record that an earlier press has left would count as a wish to be a member: the form knows better.
    const changes = { cqp: data.cqp, ...entered };
    const outcome = await tryAsCustomer(
      () => saveMyData(changes, userType, hooks),
      (tried) => tried.came === 'failure' && tried.reason !== undefined,
    );
    // No outcome, or a session that ended, is no failure of a step: nothing is shown or reported
    // here.
    if (!outcome || outcome.came === 'signed out') return undefined;
    if (outcome.came === 'unverified') {
      setWhatNow('Para guardar tus cambios, confirma que el documento es tuyo o corrígelo.');
      return setShowValidate(true);
    }
    if (outcome.came === 'failure') {
      // The step picks both texts from failures; its Record type makes a new SaveStep without
      // texts a type error.
      const { step, reason } = outcome;
      const [message, advice] = failures[step];
      setWhatNow(advice);
      refuse(message, { visibilityTime: 1500 });
      const apiUrl = getApiUrl(step, rawHooks);
      const details = { apiUrl, apiErrorMessage: reason, userEmail: data.email };
      // Returning the report makes it part of the save, so the promise given to run settles after
      // the report has.
      return report(new UserDataSaveError(message, details));
    }
    tell('Los cambios en tu datos se guardaron correctamente.', { visibilityTime: 2000 });
    // Whoever may have become a member is welcomed here first.
    const mayHaveJoined = userType !== 'QP' && data.cqp;
    // For example, with cqp ticked a userType of 'QP' is led to the profile, but any other type
    // stays here. Whoever has already gone elsewhere isn't pulled back.
    if (!mayHaveJoined && !hasLeft()) linkTo('/home/my-profile');
    setRefreshData(true);
  }

  return {
    isSaving,
    whatNow,
    // Takes the same arguments as save but returns nothing, so a button can call it without a
    // promise to handle.
    save: (...form: Parameters<typeof save>) => void run(() => save(...form)),
  };
}

function report(error: UserDataSaveError): Promise<void> {
  // Only the text: the error's properties hold the customer's data.
  console.log(String(error));
  return reportForCustomer({
    segment: 'DATA_ERRORS',
    tipo: 'DATA_VALIDATION_ERROR',
    mensaje: 'Error al guardar datos de usuario en perfil',
    attributes: {
      service: JSON.stringify(error.properties),
      description: error.message,
      operation: 'user_profile_update',
      severity: 'MEDIUM',
      component: 'UserDataForm',
      orderForm_Id: useCartStore.getState().orderFormId,
    },
  });
}
