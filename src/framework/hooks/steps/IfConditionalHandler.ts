interface Condition {
  subject: string;
  verb: string;
  object?: unknown;
}

const verbs = new Map<
  string,
  { label: string; holds: (value: unknown, object: unknown) => boolean }
>([
  ['is', { label: 'Is', holds: (value, object) => value === object }],
  ['is-not', { label: 'isNot', holds: (value, object) => value !== object }],
  ['exists', { label: 'exists', holds: (value) => Boolean(value) }],
  ['not-exists', { label: 'notExists', holds: (value) => !value }],
]);

/**
 * The branch in a chain of steps: resolves when every condition holds, rejects otherwise. A verb that
 * it doesn't know never holds.
 */
export async function IfConditionalHandler({
  conditions = [],
  valueToCompare,
}: {
  conditions?: Condition[];
  valueToCompare?: unknown;
}): Promise<true> {
  const outcomes = conditions.map((condition) => {
    const value = lookUp(valueToCompare, condition.subject);
    const verb = verbs.get(condition.verb);
    const outcome = verb?.holds(value, condition.object) ?? false;
    console.log(verb?.label ?? condition.verb, condition, outcome);
    return outcome;
  });
  if (outcomes.includes(false)) throw new Error('If Conditional error');
  return true;
}

/** Throws where the path breaks off early: "is-not" must not hold because there was no answer. */
function lookUp(data: any, subject: string): unknown {
  return subject.split('.').reduce((value, key) => value[key], data);
}
