import { valueAt } from './valueAt';

/**
 * Fills the placeholders in braces of a template from the variables. A template that names nothing but
 * a record or a list gives that value itself.
 */
export function addVarToString(template: unknown, variables?: Record<string, any>): any {
  if (typeof template === 'number' || typeof template === 'boolean' || Array.isArray(template)) {
    return template;
  }
  if (typeof template !== 'string') throw new TypeError('A template is a text, not a record');

  const whole = valueAt(variables, [template.replace(/[{}]/g, '')]);
  if (typeof whole === 'object') return whole;

  return template.replace(/\{(.*?)\}/g, (_, name: string) => {
    if (!variables) throw new TypeError(`Nothing to fill "{${name}}" with`);
    return String(valueAt(variables, name.includes('.') ? name : [name]));
  });
}
