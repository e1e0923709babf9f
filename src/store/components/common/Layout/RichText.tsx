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

/** Whether a text stands within another one, which it looks like then. */
const WithinText = createContext(false);

/** A text, or several nodes within one. */
export function RichText(node: RichTextNode) {
  const { text, context, style } = node.props ?? {};
  const sheet = useStyles(style);
  const isWithin = use(WithinText);
  const look = sheet.text ?? (isWithin ? undefined : texts.body);
  const value = useSharedValue({ context });
  const shown = useMemo(() => {
    if (!text || !value) return text;
    const filled = addVarToString(text, value);
    // A placeholder may name a whole record, which can't be shown as text.
    return typeof filled === 'object' ? '' : filled;
  }, [text, value]);
  const children = useChildren(node);

  if (text !== undefined) return <Text style={look}>{shown}</Text>;
  return (
    <View style={sheet.container}>
      <WithinText value>
        <Text style={look}>{children}</Text>
      </WithinText>
    </View>
  );
}
