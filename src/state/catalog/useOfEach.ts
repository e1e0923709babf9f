import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** What is known of some things, by their ids. */
type Values<Value> = Record<string, Value>;

/**
 * Asks about each thing once, however the list of them changes. An answer may tell of a part of them. With another
 * `source` all of them are asked about anew.
 */
export function useOfEach<Value>(
  ids: string[],
  source: string,
  ask: (ids: string[]) => Promise<Values<Value>>[],
) {
  const [known, setKnown] = useState<{ source: string; values: Values<Value> }>();
  const asked = useRef({ source, ids: new Set<string>() });

  function askForNew(again: string[] = []) {
    if (asked.current.source !== source) asked.current = { source, ids: new Set() };
    const { current } = asked;
    again.forEach((id) => current.ids.delete(id));
    const wanted = ids.filter((id) => !current.ids.has(id));
    if (wanted.length === 0) return;
    wanted.forEach((id) => current.ids.add(id));
    const add = (values: Values<Value | undefined>) =>
      setKnown((now) => ({
        source,
        values: { ...(now?.source === source && now.values), ...values } as Values<Value>,
      }));
    add(Object.fromEntries(again.map((id) => [id, undefined])));
    for (const answer of ask(wanted)) {
      answer.then((values) => asked.current === current && add(values));
    }
  }
  const start = useEffectEvent(() => askForNew());
  const list = ids.join();
  useEffect(() => start(), [source, list]);

  const values: Partial<Values<Value>> = known?.source === source ? known.values : none;
  return {
    values,
    askAgain: askForNew,
    /** Takes newer values of this source. */
    put: (newer: Values<Value>) =>
      setKnown((now) =>
        now?.source === source ? { source, values: { ...now.values, ...newer } } : now,
      ),
  };
}

const none = {};
