/*
 * Copies a served document and drops the malformed parts of its content, each with an error
 * message in development. An answer that is no record gives an empty document.
 */
import type { Blocks, FrameworkPayload } from '../documents';
import { isRecord } from '../utilities/isRecord';

/** The document without what would break the app, so that the shipped parts stay in use in its place. */
export function withoutBadParts(answer: unknown): FrameworkPayload {
  const document: FrameworkPayload = isRecord(answer) ? { ...answer } : {};
  if (document.content !== undefined) document.content = usableBlocks(document.content);
  return document;
}

function usableBlocks(content: unknown): Blocks | undefined {
  if (!isRecord(content)) return refuse('content');
  // refuse returns undefined, so a malformed block is reported and filtered out in one expression,
  // while the other blocks stay.
  const blocks = Object.entries(content as Blocks).filter(
    ([name, block]) => isBlock(block) || refuse(name),
  );
  return Object.fromEntries(blocks);
}

const isBlock = (block: unknown) =>
  isRecord(block) &&
  Array.isArray(block.children) &&
  (block.importContext === undefined || Array.isArray(block.importContext));

function refuse(part: string): undefined {
  if (__DEV__) console.error(`The framework document's "${part}" is refused: it is malformed`);
}
