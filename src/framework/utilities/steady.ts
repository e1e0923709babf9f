import { isEqual } from './isEqual';

/** Makes a selector whose value stays the same one for as long as its content does. */
export function steady<State, Value>(select: (state: State) => Value): (state: State) => Value {
  let latest: { value: Value } | undefined;
  return (state) => {
    const value = select(state);
    if (!latest || !isEqual(latest.value, value)) latest = { value };
    return latest.value;
  };
}
