import type { FrameworkPayload } from '../documents';
import { isUsableDefinition } from '../machines/isUsableDefinition';
import { isRecord } from '../utilities/isRecord';

/** What must hold for the parts that the app runs on. */
const checks: Record<string, (part: unknown) => boolean> = {
  content: (blocks) =>
    isRecord(blocks) &&
    Object.values(blocks).every((block) => isRecord(block) && Array.isArray(block.children)),
  machine: (definitions) =>
    isRecord(definitions) &&
    (!definitions.cmsManager || isUsableDefinition(definitions.cmsManager)),
};

/** The document without the parts that would break the app, so that the shipped ones stay in use. */
export function withoutBadParts(answer: unknown): FrameworkPayload {
  const document: FrameworkPayload = isRecord(answer) ? { ...answer } : {};
  for (const [part, isUsable] of Object.entries(checks)) {
    if (!document[part] || isUsable(document[part])) continue;
    delete document[part];
    if (__DEV__) console.error(`The framework document's "${part}" is refused: it is malformed`);
  }
  return document;
}
