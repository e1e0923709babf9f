import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { IconProps } from '@/framework/documents';
import { colours, noteScreen, texts } from '@/theme/looks';

import { Text } from '../primitives';

interface ScreenNoteProps {
  Drawing: ComponentType<IconProps>;
  title: string;
  text?: string;
  /** The button that leads on from here. */
  children: ReactNode;
}

/** Fills a screen that can't show what it is for, and says why. */
export const ScreenNote = ({ Drawing, title, text, children }: ScreenNoteProps) => (
  <View style={noteScreen}>
    <Drawing />
    <View style={styles.words}>
      <Text style={styles.title} accessibilityRole="header">
        {title}
      </Text>
      {text && <Text style={styles.text}>{text}</Text>}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  words: { gap: 8 },
  title: { ...texts.sectionTitle, textAlign: 'center' },
  text: { ...texts.body, lineHeight: 20, color: colours.quiet, textAlign: 'center' },
});
