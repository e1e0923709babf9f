import { isValidElement } from 'react';

import type { JsonRecord } from '../documents';
import { isRecord } from './isRecord';

/** Whether two values are the same in content. Functions and instances of classes are only equal to themselves. */
export function isEqual(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (Array.isArray(one) && Array.isArray(other)) {
    return one.length === other.length && one.every((item, index) => isEqual(item, other[index]));
  }
  if (!isPlain(one) || !isPlain(other)) return false;
  // An element also refers to the component that made it, which may refer back to the element.
  if (isValidElement(one) && isValidElement(other)) {
    return one.type === other.type && one.key === other.key && isEqual(one.props, other.props);
  }
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => key in other && isEqual(one[key], other[key]))
  );
}

const isPlain = (value: unknown): value is JsonRecord =>
  isRecord(value) && [Object.prototype, null].includes(Object.getPrototypeOf(value));
