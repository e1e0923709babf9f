/*
 * Puts the parts of an identity check on one gallery page, with fixed answers listed under hooks.
 * The dialogs are wrapped in opening, which hands them isShown and close, and close takes the
 * place of the setter that a parent would pass. The answers are keyed by hook name, and each one
 * wraps its result in an object under that same name.
 */
import { useState } from 'react';

import { AccessCode } from '@/store/components/Custom/IdentityVerification/AccessCode';
import { ExitVerificationModal } from '@/store/components/Custom/IdentityVerification/ExitVerificationModal';
import { FailedVerificationModal } from '@/store/components/Custom/IdentityVerification/FailedVerificationModal';
import { ValidateInput } from '@/store/components/Custom/IdentityVerification/ValidateInput';

import { opening } from '../opening';
import type { Section } from '../Section';

const ignore = () => {};

/**
 * Keeps the text in state so that the field can still be edited, while error stays set whatever is
 * typed.
 */
function WrongCode() {
  const [code, setCode] = useState('123456');
  return (
    <ValidateInput name="accessCode" value={code} onChange={(_, text) => setCode(text)} error />
  );
}

export const identity: Section = {
  title: 'Verificación de identidad',
  pieces: {
    'AccessCode, que no acepta ningún código': opening(
      ({ isShown, close }) => isShown && <AccessCode setStatus={close} />,
    ),
    'ValidateInput, con un código incorrecto': WrongCode,
    ExitVerificationModal: opening(({ isShown, close }) => (
      <ExitVerificationModal showModal={isShown} setShowModal={close} />
    )),
    FailedVerificationModal: opening(({ isShown, close }) => (
      <FailedVerificationModal
        showModal={isShown}
        setShowModal={close}
        setAttempts={ignore}
        setOtpCodeError={ignore}
      />
    )),
  },
  hooks: {
    useGetHaveData: async () => ({ useGetHaveData: { status: 'success' } }),
    useSendOtpVerify: async () => ({
      useSendOtpVerify: {
        result: { phone: '3001112233', email: 'ana@example.co', timeToResend: 5 },
      },
    }),
    // Answers error whichever code was sent, so no attempt ends in success.
    useVerifyOtp: async () => ({ useVerifyOtp: { status: 'error' } }),
  },
};
