import type { ComponentProps } from 'react';

import { FormEmailValidate } from '@/store/components/Custom/GuestEmail/FormEmailValidate';

/** The e-mail address of somebody who signs up with a code of the outside identity provider. */
export const RegisterStepFirstAuth = ({ props }: ComponentProps<typeof FormEmailValidate>) => (
  <FormEmailValidate props={props} signUp="/auth/signup/auth-cero-second-step" />
);
