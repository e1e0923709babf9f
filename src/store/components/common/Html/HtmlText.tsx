/*
 * Draws one text block as nested texts. Neighbouring pieces with the same link are first joined
 * into parts, then each part is drawn as a link or plainly, and each piece within it with its own
 * look. `isLink` uses the same joining, so that a list can tell items that are drawn as a touch
 * target.
 */
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity } from 'react-native';

import { followLink } from '@/state/links/followLink';
import { colours, texts, touchSize } from '@/theme/looks';

import { Text } from '../primitives';
import type { Block, Piece, TextBlock } from './types';

type HtmlTextProps = Omit<TextBlock, 'kind'> & { style: StyleProp<TextStyle> };

/** A paragraph or a heading. */
export function HtmlText({ style, ...block }: HtmlTextProps) {
  const { pieces, level, isCentred } = block;
  // Levels count from 1, so level 2 takes `headings[1]`. Later styles win over the one that the
  // caller gave.
  const look = [style, level ? headings[level - 1] : undefined, isCentred && styles.centred];
  const parts = partsOf(pieces);
  // A block must have at least one piece: without a first part this line would throw.
  const [{ link }] = parts as [Part];
  // A link that is a whole paragraph gets more room to be pressed.
  if (link && parts.length === 1 && !level) {
    return (
      <TouchableOpacity
        accessibilityRole="link"
        style={styles.target}
        onPress={() => followLink(link)}
      >
        <Text style={[look, styles.link]}>{pieces.map(drawPiece)}</Text>
      </TouchableOpacity>
    );
  }
  return (
    <Text style={look} accessibilityRole={level ? 'header' : undefined}>
      {parts.map(({ link, pieces }, index) =>
        link ? (
          <Text
            key={index}
            accessibilityRole="link"
            style={styles.link}
            onPress={() => followLink(link)}
          >
            {pieces.map(drawPiece)}
          </Text>
        ) : (
          pieces.map(drawPiece)
        ),
      )}
    </Text>
  );
}

interface Part {
  link?: string;
  pieces: Piece[];
}

/** Puts pieces with the same link together: a link may hold words of several looks. */
function partsOf(pieces: Piece[]): Part[] {
  const parts: Part[] = [];
  for (const piece of pieces) {
    const last = parts.at(-1);
    // Only the part before is compared, which keeps the order of the text: pieces with the links
    // a, a, none, a become three parts. Plain neighbours are joined too, as both have no link.
    if (last && last.link === piece.link) last.pieces.push(piece);
    else parts.push({ link: piece.link, pieces: [piece] });
  }
  return parts;
}

/** Whether a block is a link and nothing else. */
export function isLink(block: Block): boolean {
  // These conditions must stay the same as those for the touch target in `HtmlText`, or bullets
  // would be aligned for the wrong items.
  if (block.kind !== 'text' || block.level) return false;
  const [{ link }, ...others] = partsOf(block.pieces) as [Part, ...Part[]];
  return !!link && !others.length;
}

function drawPiece({ text, isBold, isItalic, isUnderlined, isStruck }: Piece, index: number) {
  // A bare string takes its look from the text around it and needs no key. A piece that is both
  // struck and underlined only shows the strike.
  if (!isBold && !isItalic && !isUnderlined && !isStruck) return text;
  return (
    <Text
      key={index}
      style={[
        isBold && styles.bold,
        isItalic && styles.italic,
        (isUnderlined || isStruck) && {
          textDecorationLine: isStruck ? 'line-through' : 'underline',
        },
      ]}
    >
      {text}
    </Text>
  );
}

const bold = { fontFamily: texts.sectionTitle.fontFamily };

const styles = StyleSheet.create({
  bold,
  italic: { fontStyle: 'italic' },
  centred: { textAlign: 'center' },
  link: { color: colours.choice, textDecorationLine: 'underline' },
  target: { minHeight: touchSize, justifyContent: 'center' },
});

const title = { ...texts.sectionTitle, lineHeight: 22 };
const subtitle = { ...title, fontSize: texts.body.fontSize, lineHeight: 20 };
/**
 * By level: the first two look the same, the third has the size of body text, and the last three
 * change only the font, so their size is that of the text around.
 */
const headings = [title, title, subtitle, bold, bold, bold];
