import type { JsonRecord } from '@/framework/documents';
import { isRecord } from '@/framework/utilities/isRecord';

/** What the assistant is doing meanwhile, or something that it says. */
type Frame = { note: string } | { text: string; endsNote: boolean };

export function readFrame(written: string): Frame {
  const { message, msg_type: kind, is_response: isResponse } = parse(written);
  const said = typeof message === 'string' ? message : '';
  if (kind === 'status' && isResponse === false) return { note: said };
  return { text: said || written, endsNote: isResponse === true || !kind };
}

/** Some answers are plain text. */
function parse(written: string): JsonRecord {
  try {
    const frame: unknown = JSON.parse(written);
    return isRecord(frame) ? frame : {};
  } catch {
    return {};
  }
}
