import {
  type Ref,
  use,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import type { TextInput } from 'react-native';

import type { InputProps } from '../primitives/Input';

import { FlowContext } from './FormFlow';

interface FlowFieldProps extends Pick<InputProps, 'editable' | 'onFocus'> {
  isWrong: boolean;
  /** Another ref to the input, for others that move the focus here. */
  componentRef?: Ref<TextInput>;
}

/** What an input needs to take part in the form around it. */
export function useFlowField(props: FlowFieldProps): Partial<InputProps> {
  const { isWrong, editable: isEditable = true, componentRef, onFocus } = props;
  const flow = use(FlowContext);
  const { join, leave } = flow ?? {};
  const id = useId();
  const input = useRef<TextInput>(null);
  useImperativeHandle(componentRef, () => input.current!);
  // Before the field is drawn: an iPhone never changes what it has written above the keys for numbers.
  useLayoutEffect(() => {
    join?.({ id, input: input.current, isWrong, isEditable });
  }, [join, id, isWrong, isEditable]);
  useEffect(() => () => leave?.(id), [leave, id]);

  if (!flow) return { componentRef: input, onFocus };
  return {
    componentRef: input,
    returnKeyType: id === flow.last ? 'go' : 'next',
    submitBehavior: 'submit',
    // What a browser knows in place of `submitBehavior`.
    blurOnSubmit: false,
    onSubmitEditing: () => flow.goOn(id),
    onFocus(event) {
      flow.onFocus(id);
      onFocus?.(event);
    },
  };
}
