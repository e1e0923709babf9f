import { isRecord } from '@/framework/utilities/isRecord';

/** What comes on the socket, as far as it isn't plain text. */
type ChatServerFrame = Partial<Record<'message' | 'msg_type' | 'is_response', unknown>>;

/** What the assistant is doing meanwhile, something that she says, or nothing that a customer could read. */
type Frame = { note: string } | { text: string; endsNote: boolean } | undefined;

export function readFrame(written: string): Frame {
  const frame = parse(written);
  // Whatever stands between her and the app may answer in her place, with a page of its own.
  if (!frame) return /^\s*</.test(written) ? undefined : { text: written, endsNote: true };
  const { message, msg_type: kind, is_response: isResponse } = frame;
  const said = typeof message === 'string' ? message : '';
  if (kind === 'status' && isResponse === false) return { note: said };
  return said ? { text: said, endsNote: isResponse === true || !kind } : undefined;
}

/** Nothing for plain text, which she answers with at times. */
function parse(written: string): ChatServerFrame | undefined {
  try {
    const frame: unknown = JSON.parse(written);
    return isRecord(frame) ? frame : undefined;
  } catch {
    return undefined;
  }
}
