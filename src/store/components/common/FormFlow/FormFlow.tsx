import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';

import { FormScrollContext } from './FormScroll';

interface FlowField {
  id: string;
  input: TextInput | null;
  isWrong: boolean;
  isEditable: boolean;
}

interface Flow {
  /** Which field's key sends the form. */
  last?: string;
  /** Adds a field behind the others, or notes how one of them has changed. */
  join: (field: FlowField) => void;
  leave: (id: string) => void;
  onFocus: (id: string) => void;
  /** Leads from a field to the next one, or from the last to what the button does. */
  goOn: (id: string) => void;
  endWith: (send: () => void) => void;
  /** The button has done its work. */
  onSent: () => void;
}

export const FlowContext = createContext<Flow | undefined>(undefined);

interface FormFlowProps {
  style?: StyleProp<ViewStyle>;
  /** Fields, and behind them the button that sends them. */
  children: ReactNode;
}

/**
 * Lets a form be filled in by the keyboard alone: its key leads from field to field, and from the last one does what
 * the button does. After that the first field with something wrong has the focus.
 */
export function FormFlow({ style, children }: FormFlowProps) {
  const form = useRef<View>(null);
  const fields = useRef(new Map<string, FlowField>());
  const end = useRef<() => void>(undefined);
  const reveal = use(FormScrollContext);
  const [last, setLast] = useState<string>();
  const [sentTimes, setSentTimes] = useState(0);

  const lead = useEffectEvent(() => {
    const all = [...fields.current.values()];
    const wrong = all.find(({ isWrong, isEditable }) => isWrong && isEditable);
    if (wrong) wrong.input?.focus();
    else for (const { input } of all) input?.blur();
  });
  // Waits until the fields are drawn again: only then they say which of them are wrong.
  useEffect(() => {
    if (sentTimes > 0) lead();
  }, [sentTimes]);

  const [flow] = useState<Flow>(() => {
    const noteLast = () => setLast([...fields.current.keys()].at(-1));
    return {
      join(field) {
        fields.current.set(field.id, field);
        noteLast();
      },
      leave(id) {
        fields.current.delete(id);
        noteLast();
      },
      onFocus: (id) => reveal?.(fields.current.get(id)?.input, form.current),
      goOn(id) {
        const all = [...fields.current.values()];
        const behind = all.slice(all.findIndex((field) => field.id === id) + 1);
        const next = behind.find(({ isEditable }) => isEditable);
        if (next) next.input?.focus();
        else end.current?.();
      },
      endWith: (send) => void (end.current = send),
      onSent: () => setSentTimes((times) => times + 1),
    };
  });

  return (
    <FlowContext value={useMemo(() => ({ ...flow, last }), [flow, last])}>
      <View ref={form} style={style}>
        {children}
      </View>
    </FlowContext>
  );
}
