import type { Look } from './elements';
import { type Piece, styles } from './types';

/**
 * Puts words together to paragraphs, with the blanks and line breaks that browsers would draw. A sentence begins with
 * a big letter, whatever the author typed.
 */
export function writeParagraphs(isSentence = false) {
  let pieces: Piece[] = [];
  let isBeginning = isSentence;

  return {
    /** Answers what it has added: letters, and perhaps a piece for them. */
    write(typed: string, { isHidden, isTyped, digits, level, isCentred, ...style }: Look) {
      const nothing = { letters: 0, isNewPiece: false };
      if (isHidden) return nothing;
      const last = pieces.at(-1);
      let text = isTyped ? typed.replace(/\r\n?/g, '\n') : typed.replace(/[ \t\n\f\r]+/g, ' ');
      if (!isTyped && (!last || /[ \n]$/.test(last.text))) text = text.replace(/^ /, '');
      if (!text) return nothing;
      if (digits) text = text.replace(/\d/g, (digit) => digits[Number(digit)]!);
      if (isBeginning && text.trim()) {
        text = text.replace(/\S/u, (letter) => letter.toUpperCase());
        isBeginning = false;
      }
      const isNewPiece = !last || styles.some((each) => (last[each] || '') !== (style[each] || ''));
      if (isNewPiece) pieces.push({ ...style, text });
      else last.text += text;
      return { letters: text.length, isNewPiece };
    },

    /** Breaks the line, unless there are `together` breaks already. A paragraph doesn't begin with one. */
    breakLine(together = 1) {
      const last = pieces.at(-1);
      if (last && !last.text.endsWith('\n'.repeat(together))) last.text += '\n';
    },

    /** The paragraph that was written, which may be empty. The next word begins another one. */
    end(): Piece[] {
      const written = pieces;
      pieces = [];
      while (written.length && !written.at(-1)!.text.trim()) written.pop();
      const last = written.at(-1);
      if (last) last.text = last.text.trimEnd();
      return written;
    },
  };
}
