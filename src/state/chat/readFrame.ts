import { isRecord } from '@/framework/utilities/isRecord';

/** What comes on the socket, as far as it isn't plain text. */
type ChatServerFrame = Partial<Record<'message' | 'msg_type' | 'is_response', unknown>>;

/**
 * A gateway between the app and the assistant's service may answer in its place: with a page for browsers, or with its
 * own words for a service that has failed.
 */
export const isFromGateway = (written: string): boolean =>
  /^\s*<(!doctype|html)\b/i.test(written) || parse(written).message === 'Internal server error';

/** What the assistant is doing meanwhile, or something that she says. */
type Frame = { note: string } | { text: string; endsNote: boolean };

/** Gives nothing for a frame without a text. */
export function readFrame(written: string): Frame | undefined {
  const { message, msg_type: kind, is_response: isResponse } = parse(written);
  const said = typeof message === 'string' ? message : '';
  if (kind === 'status' && isResponse === false) return { note: said };
  return said.trim() ? { text: said, endsNote: isResponse === true || !kind } : undefined;
}

/** The assistant answers with plain text at times, which may look like a number. */
function parse(written: string): ChatServerFrame {
  try {
    const frame: unknown = JSON.parse(written);
    if (typeof frame === 'object') return isRecord(frame) ? frame : {};
  } catch {
    // It is plain text.
  }
  return { message: written };
}
