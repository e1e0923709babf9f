import type { ComponentType } from 'react';

import { DefaultTextInput } from './DefaultTextInput';
import type { InputVariantProps } from './InputVariantProps';
import { ListInput } from './ListInput';
import { Material } from './Material';
import { OtpCodeInput } from './OtpCodeInput';
import { PhoneNumber } from './PhoneNumber';

/** How a form's field can look, by the name that its node gives. */
export const InputVariants: Record<string, ComponentType<InputVariantProps>> = {
  default: DefaultTextInput,
  phone: PhoneNumber,
  material: Material,
  'otp-code': OtpCodeInput,
  'options-list': ListInput,
};
