import type { Ref } from 'react';
import type { TextInput } from 'react-native';

import type { Sheet } from '@/framework/documents';

/** What a form's field hands to every variant, beside the other props of its node. */
export interface InputVariantProps {
  /** The label above the input, not the text inside an empty one. */
  placeholder?: string;
  /** The field's sheet. */
  styles: Sheet;
  isInvalid?: boolean;
  value?: any;
  onChangeText: (value: any) => void;
  onBlur?: () => void;
  /** Lets the form move the focus here. */
  componentRef?: Ref<TextInput>;
}
