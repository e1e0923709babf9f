/*
 * Runs the proof of identity in stages, told apart by whether a code has been sent. Until then
 * goOn asks for a code for the entered document; afterwards it checks the access code, and a right
 * one calls onProved. Both requests go through the same busy runner, and goBack returns to the
 * first stage with the document's fields still filled.
 */
import { useState } from 'react';

import { useExtension } from '@/framework/screens/ExtensionProvider';
import { codeOfDocument } from '@/state/customer/documentNames';
import { plainDocument } from '@/state/customer/plainDocument';
import {
  checkCode,
  type IdentityDocument,
  requestCode,
  type SentCode,
} from '@/state/identity/proveIdentity';
import { useBusy } from '@/store/components/common/useBusy';
import { useCountdown } from '@/store/components/common/useCountdown';
import { useIsMounted } from '@/store/components/common/useIsMounted';

const allAttempts = 3;
const unanswered = 'No pudimos comunicarnos. Revisa tu conexión e inténtalo de nuevo.';
const unknownDocument =
  'No encontramos este documento en nuestros registros. Revisa el tipo y el número.';

/** What the customer enters to prove who they are, and how far they have come. */
export function useVerification(onProved: () => void) {
  const { hooks } = useExtension();
  const isMounted = useIsMounted();
  const [isLoading, run] = useBusy();
  const [documentType, setDocumentType] = useState('');
  const [documentNumber, setDocumentNumber] = useState('');
  const [accessCode, setAccessCode] = useState('');
  /** The last code, and whose document it is for. Nothing while that is asked for. */
  const [sent, setSent] = useState<SentCode & { document: IdentityDocument }>();
  const [secondsToResend, restart] = useCountdown(0);
  const [attempts, setAttempts] = useState(allAttempts);
  const [otpCodeError, setOtpCodeError] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  /** Why the last press led nowhere, where that isn't the code's fault. */
  const [message, setMessage] = useState('');

  // Once a code is out, its own document is used for checks and resends, whatever the fields hold;
  // going back clears sent and puts the fields in charge again.
  const document = sent?.document ?? {
    documentType: codeOfDocument(documentType),
    documentNumber,
  };

  async function sendCode() {
    const reply = await requestCode(document, hooks);
    if (!isMounted.current) return;
    setMessage({ answer: '', refusal: unknownDocument, nothing: unanswered }[reply.came]);
    if (reply.came !== 'answer') return;
    setSent({ ...reply.answer, document });
    restart(reply.answer.timeToResend ?? 0);
  }

  async function enterCode() {
    const { came } = await checkCode(document, accessCode, hooks);
    // Leaving the screen during the check also keeps onProved from being called.
    if (!isMounted.current) return;
    setMessage(came === 'nothing' ? unanswered : '');
    if (came === 'answer') onProved();
    if (came !== 'refusal') return;
    // Attempts go 3, 2, 1 with wrong codes: the first and second show the error, and the third
    // sets hasFailed and leaves the count at 1. A request that gets no reply costs no attempt.
    if (attempts === 1) setFailed(true);
    else {
      setOtpCodeError(true);
      setAttempts(attempts - 1);
    }
  }

  function startAfresh() {
    setAttempts(allAttempts);
    setOtpCodeError(false);
    setMessage('');
  }

  // The count of attempts is given out only after a wrong code, so 2 is the first number to be
  // shown. Being ready takes at least six characters in either stage.
  return {
    documentType,
    setDocumentType,
    documentNumber,
    // Many write the number of their document with dots.
    setDocumentNumber: (text: string) => setDocumentNumber(plainDocument(text)),
    accessCode,
    setAccessCode: (text: string) => setAccessCode(text.replace(/\D/g, '')),
    sent,
    secondsToResend,
    attempts: attempts < allAttempts ? attempts : undefined,
    otpCodeError,
    message,
    isLoading,
    isReady: sent ? accessCode.length > 5 : !!documentType && documentNumber.length > 5,
    goOn: () => run(sent ? enterCode : sendCode),
    resend: () => run(sendCode),
    goBack() {
      setSent(undefined);
      setAccessCode('');
      startAfresh();
    },
    hasFailed,
    setFailed,
    setAttempts,
    setOtpCodeError,
  };
}

export type Verification = ReturnType<typeof useVerification>;
