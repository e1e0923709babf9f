import type { JsonRecord } from '@/framework/documents';

/** Whether a service has said yes or no. One in trouble answers too, and nobody is signed out for that. */
export const hasDecided = (answer: JsonRecord | null | undefined): answer is JsonRecord =>
  Boolean(answer) && !answer?.unavailable;
