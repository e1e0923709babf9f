import { createContext, use, useMemo } from 'react';
import { View } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { useStyles } from '@/framework/styles/useStyles';
import { addVarToString } from '@/framework/utilities/addVarToString';
import { texts } from '@/theme/looks';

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

/** What has no look of its own there takes that of the text around it. */
const WithinText = createContext(false);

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
  const look = [!use(WithinText) && texts.body, sheet.text];

  if (text !== undefined) return <Text style={look}>{shown}</Text>;
  return (
    <View style={sheet.container}>
      <Text style={look}>
        <WithinText value>{children}</WithinText>
      </Text>
    </View>
  );
}
