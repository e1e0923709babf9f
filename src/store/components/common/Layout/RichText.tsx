import { useMemo } from 'react';
import { View } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { useStyles } from '@/framework/styles/useStyles';
import { addVarToString } from '@/framework/utilities/addVarToString';

import { Text } from '../primitives';
import { useSharedValue } from './useSharedValue';

interface RichTextNode extends BlockNode {
  props?: {
    /** May hold placeholders, as in "Hola, {name}"; without it the block draws its children. */
    text?: string;
    /** The screen's hook whose answer fills them. */
    context?: string;
    style?: string;
  };
}

/** A text, or several nodes within one. */
export function RichText(node: RichTextNode) {
  const { text, context, style } = node.props ?? {};
  const sheet = useStyles(style);
  const value = useSharedValue({ context });
  const shown = useMemo(() => {
    if (!text || !value) return text;
    const filled = addVarToString(text, value);
    // A name of a whole record is none of a text.
    return typeof filled === 'object' ? '' : filled;
  }, [text, value]);
  const children = useChildren(node);

  if (text !== undefined) return <Text style={sheet.text}>{shown}</Text>;
  return (
    <View style={sheet.container}>
      <Text style={sheet.text}>{children}</Text>
    </View>
  );
}
