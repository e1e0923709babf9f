/*
 * Maps each type of toast to a plain function that returns its card; `ToastHost` looks one up by
 * the toast's type, or "success" without one, and calls it while it draws. Four types share
 * `Card`, "info" lays out a title and a message itself, and "hiden" yields a view that takes no
 * room. The close buttons act on the shared `toastHost`, so the cards need no callback from their
 * host.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { toastHost } from '@/framework/toasts/toastHost';
import theme from '@/theme';
import { colours } from '@/theme/looks';

import { icons } from '../../Icons/icons';
import { Text } from '../../primitives';
import { hangingCard, messageLines } from '../hangingCard';
import { RedSquare } from '../RedSquare';
import { ToastClose } from '../ToastClose';
import type { ToastRenderers } from '../ToastHost';

/** How the app-wide host draws each type. It stands outside the style guide, so no sheet is read. */
export const TOAST_TYPE_CONFIG: ToastRenderers = {
  success: ({ text2 }) => <Card icon={<icons.IconError />}>{text2}</Card>,
  // Reads `text1`, unlike the other types with a single text: an error that brings only `text2`
  // shows a card without words.
  error: ({ text1 }) => <Card icon={<RedSquare />}>{text1}</Card>,
  add: ({ text2 }) => <Card icon={<icons.IconAdd />}>{text2}</Card>,
  // Only a true `enableClose` gives a button, not just any truthy value. Otherwise a blank of 15
  // by 15, the size of the button's icon, keeps the row's spacing.
  info: ({ text1, text2, props }) => (
    <View style={[styles.card, styles.blue]}>
      <icons.Warning />
      <View style={styles.titled}>
        <Text style={[styles.text, styles.title]} numberOfLines={3}>
          {text1}
        </Text>
        <Text style={[styles.text, styles.message]} numberOfLines={messageLines}>
          {text2}
        </Text>
      </View>
      {props?.enableClose === true ? (
        <ToastClose onPress={toastHost.hide} />
      ) : (
        <View style={styles.noClose} />
      )}
    </View>
  ),
  infoDelete: ({ text2 }) => (
    <Card icon={<icons.InfoDeleteIcon />} style={styles.blue}>
      {text2}
    </Card>
  ),
  hiden: () => <View style={styles.hidden} />,
};

interface CardProps {
  icon: ReactNode;
  style?: object;
  children?: string;
}

/**
 * The given style comes last, so that its background wins over the white of `hangingCard`.
 */
const Card = ({ icon, style, children }: CardProps) => (
  <View style={[styles.card, style]}>
    {icon}
    <Text style={[styles.text, styles.only]} numberOfLines={messageLines}>
      {children}
    </Text>
    <ToastClose onPress={toastHost.hide} />
  </View>
);

/**
 * Each weight is a font family of its own, so the styles below set no `fontWeight`.
 */
const { bold, semiBold, medium } = theme.fonts.primary;

const styles = StyleSheet.create({
  card: hangingCard,
  blue: { backgroundColor: '#E6F7FF' },
  text: { fontFamily: semiBold, fontSize: 13, textAlign: 'left', color: colours.quiet },
  only: { width: '75%' },
  titled: { width: '70%' },
  title: { fontFamily: bold },
  message: { fontFamily: medium },
  noClose: { width: 15, height: 15 },
  hidden: { display: 'none' },
});
