import { Refusal } from '../http/Refusal';

const condition = /^(\w+)=(?:"([^"]*)"|([^\s"]+))(?: AND |$)/;

/** Reads texts such as `owner="ana@example.co" AND active=true`. */
export function readConditions(where: string): [name: string, value: string][] {
  const conditions: [string, string][] = [];
  let rest = where;
  while (rest) {
    const match = condition.exec(rest);
    if (!match) throw new Refusal(400, `The store doesn't understand the condition "${rest}"`);
    const [read, name, quoted, plain] = match;
    conditions.push([name!, quoted ?? plain!]);
    rest = rest.slice(read.length);
  }
  return conditions;
}
