import { isRecord } from '@/framework/utilities/isRecord';

/** What comes on the socket, as far as it isn't plain text. */
type ChatServerFrame = Partial<Record<'message' | 'msg_type' | 'is_response', unknown>>;

/** What the assistant is doing meanwhile, something that she says, or nothing that a customer could read. */
type Frame = { note: string } | { text: string; endsNote: boolean } | undefined;

export function readFrame(written: string): Frame {
  const frame = parse(written);
  // Whatever stands between her and the app may answer in her place, with a page of its own.
  if (typeof frame !== 'object') {
    return /^\s*</.test(written) ? undefined : { text: written, endsNote: true };
  }
  if (!isRecord(frame)) return undefined;
  const { message, msg_type: kind, is_response: isResponse }: ChatServerFrame = frame;
  const said = typeof message === 'string' ? message : '';
  if (kind === 'status' && isResponse === false) return { note: said };
  return said ? { text: said, endsNote: isResponse === true || !kind } : undefined;
}

/** She answers with plain text at times, which may look like a number. */
function parse(written: string): unknown {
  try {
    return JSON.parse(written);
  } catch {
    return written;
  }
}
