import { StyleSheet } from 'react-native';

import theme from '@/theme';
import { colours, corners, texts, touchSize } from '@/theme/looks';

const { fontSize, fonts } = theme;
const { bold, extraBold } = fonts.primary;

/** How the fields of "Mis datos" look. */
export const formStyles = StyleSheet.create({
  label: { ...texts.secondary, fontFamily: bold, color: colours.text, marginVertical: 4 },
  star: { color: colours.action },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: touchSize,
    borderWidth: 1,
    borderColor: '#E3E3E3',
    borderRadius: corners.card,
    backgroundColor: colours.ground,
  },
  // A locked choice isn't paler than a locked text.
  lockedBox: { backgroundColor: '#EFEFEF', opacity: 1 },
  wrongBox: { borderColor: '#f00' },
  text: { ...texts.body, color: '#292929' },
  lockedText: { color: colours.quiet },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    minHeight: 18,
    paddingTop: 2,
  },
  message: { ...texts.secondary, color: colours.action },
  /** Reaches over the field above it and the label below, so that it is high enough to be pressed. */
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: '100%',
    minHeight: touchSize,
    marginTop: -15,
    marginBottom: -13,
  },
  actionText: {
    flexShrink: 1,
    fontFamily: extraBold,
    fontSize: fontSize[1],
    color: colours.choice,
  },
  title: { fontFamily: extraBold, fontSize: fontSize[4], color: colours.choice },
});
