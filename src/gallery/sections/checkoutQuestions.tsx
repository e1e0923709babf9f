/*
 * Shows the questions a shopper meets before paying: age, document and guest email. The modals are
 * wrapped by opening, which gives them a shown flag and a way to close. The two age fields stand
 * alone with local state, and the email form is a block described by name and props. The section's
 * hooks supply one answer that finds an account and one that never comes.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { BirthDateInput } from '@/store/components/Custom/AgeValidation/BirthDateInput';
import { DocumentTypeInput } from '@/store/components/Custom/AgeValidation/DocumentTypeInput';
import { ModalValidationAge } from '@/store/components/Custom/AgeValidation/ModalValidationAge';
import { ModalGuestEmail } from '@/store/components/Custom/GuestEmail/ModalGuestEmail';

import { opening } from '../opening';
import type { Section } from '../Section';

/**
 * Both answers start undefined, so the fields first appear unanswered. Each field reports its name
 * before its value; the name is ignored because every field has its own state here.
 */
function AgeFields() {
  const styles = useStyles('modal-validation-age');
  const [documentType, setDocumentType] = useState<string>();
  const [birthDate, setBirthDate] = useState<Date>();
  return (
    <View>
      <DocumentTypeInput
        documentType={documentType}
        handleInputChange={(_field, type) => setDocumentType(type)}
        errorMessage="Debes seleccionar el tipo de documento"
        styles={styles}
      />
      <BirthDateInput
        birthDate={birthDate}
        setBirthDate={(_field, day) => setBirthDate(day)}
        styles={styles}
      />
    </View>
  );
}

/**
 * The same close serves success and cancelling in the age modal, so either way out ends the piece
 * alike.
 */
export const checkoutQuestions: Section = {
  title: 'Preguntas antes de pagar',
  pieces: {
    'ModalValidationAge, sin respuesta de la tienda': opening(({ isShown, close }) => (
      <ModalValidationAge isVisible={isShown} onSuccessValidationAge={close} onCancel={close} />
    )),
    'DocumentTypeInput y BirthDateInput': AgeFields,
    'ModalGuestEmail, con una cuenta': opening(({ isShown, close }) => (
      <ModalGuestEmail
        showModalGuestEmail={isShown}
        setShowModalGuestEmail={close}
        setModalLastCraving={() => {}}
        style="default-cartSummary"
        modalProductListQuery=""
      />
    )),
    FormEmailValidate: {
      componentName: 'form-email-validate',
      props: {
        context: 'neverAnswers',
        route: 'register',
        buttonText: 'Continuar',
        placeholderBox: 'Correo electrónico',
        style: 'validate-guest-email',
      },
    },
  },
  hooks: {
    // The answer repeats the hook's name as its key and holds a list. One entry in it stands for
    // an address that already has an account.
    useValidateExistAccount: async () => ({
      useValidateExistAccount: [{ email: 'ana@example.co' }],
    }),
    // This promise never settles, so whatever awaits it stays waiting and that state can be looked
    // at for as long as needed. Its key must match the context in FormEmailValidate.
    neverAnswers: () => new Promise(() => {}),
  },
};
