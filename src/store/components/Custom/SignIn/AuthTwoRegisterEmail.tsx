import type { ComponentProps } from 'react';

import { FormEmailValidate } from '@/store/components/Custom/GuestEmail/FormEmailValidate';

/** The e-mail address of who opens an account at the chain's own service. */
export const AuthTwoRegisterEmail = ({ props }: ComponentProps<typeof FormEmailValidate>) => (
  <FormEmailValidate props={props} rule="account" signUp="/auth/signup/vtex-auth-step-second" />
);
