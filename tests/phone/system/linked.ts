import { machine } from './machine';
import type { NativeCode } from './types';

/** How the phone answers the calls of a native module, by their names. */
export type Answers = Record<string, any>;

export const nativeCode: NativeCode = JSON.parse(machine.nativeCode);

/**
 * Gives the app what the native code has under a name: no module that isn't linked, and no member that it
 * lacks, whatever this phone could answer.
 */
export function linked(
  members: Record<string, string[]>,
  answers: Record<string, Answers>,
  create = (): object => ({}),
) {
  const found = new Map<string, Answers | null>();
  const answerOf = (name: string, member: string): unknown => {
    const answer = answers[name]?.[member];
    if (answer === undefined) machine.fail(`The phone of the tests doesn't know ${name}.${member}`);
    return answer;
  };
  const open = (name: string): Answers | null => {
    if (!Object.hasOwn(members, name)) {
      machine.note(`No native module ${name}`);
      return null;
    }
    const module = create();
    for (const member of members[name]!) {
      Object.defineProperty(module, member, { get: () => answerOf(name, member) });
    }
    return module;
  };
  return (name: string): Answers | null => {
    if (!found.has(name)) found.set(name, open(name));
    return found.get(name)!;
  };
}

/** A module that has the same answer to whatever else is asked. */
export const orElse = (rest: unknown, answers: Answers = {}): Answers =>
  new Proxy(answers, { get: (own, name: string) => own[name] ?? rest });

/** A module most of whose calls need no answer. */
export const quiet = (answers?: Answers): Answers => orElse(() => {}, answers);

export const constants = (values: object) => ({ getConstants: () => values });

/** The app says so when it begins to listen to a module's events, and when it ends. */
export const heard = { addListener() {}, removeListeners() {} };
