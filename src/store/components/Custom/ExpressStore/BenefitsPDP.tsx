import type { Sheet } from '@/framework/documents';

/** What the express store promises: how soon, until when, and how to pay. */
export function BenefitsPDP(_: { style: Sheet }) {
  return null;
}
