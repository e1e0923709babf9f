import { colours, corners, frameless, shadow, texts, touchSize } from '@/theme/looks';

import { absolute, centred, chip, chipText, row } from './shared';

const bubble = { flexShrink: 1, paddingVertical: 10, paddingHorizontal: 14, borderRadius: 18 };
const round = (size: number) => ({
  width: size,
  height: size,
  overflow: 'hidden',
  borderRadius: size / 2,
});

/** The assistant's avatar, and the sheet in which one talks with her. */
export const nuaConversation = {
  // On the right, because on the left the avatar would lie over texts and prices.
  container: {
    ...absolute,
    ...centred,
    ...round(56),
    right: 16,
    bottom: 16,
    zIndex: 1,
    overflow: 'visible',
    backgroundColor: colours.ground,
    boxShadow: shadow,
  },
  notificationsContainer: {
    ...absolute,
    ...centred,
    right: 10,
    bottom: 43,
    zIndex: 2,
    width: 35,
    height: 35,
    pointerEvents: 'none',
  },

  mainContainer: {
    width: '100%',
    // Shrinks when the keyboard opens.
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colours.ground,
  },
  secondContainer: { flex: 1 },
  contentHeader: { ...row, gap: 12, paddingTop: 16, paddingBottom: 12, paddingLeft: 16 },
  tightHeader: { alignItems: 'center', paddingTop: 4, paddingBottom: 4 },
  headerAvatar: round(48),
  imageStyles: { width: '100%', height: '100%' },
  containerText: { flex: 1, gap: 4 },
  titleText: texts.strong,
  descriptionText: texts.secondary,
  closeButton: { ...centred, width: touchSize, height: touchSize, marginTop: -8, marginRight: 4 },
  containerDividerLine: { height: 1, backgroundColor: colours.line },

  list: { flex: 1 },
  messages: { paddingTop: 8, paddingBottom: 8 },
  userMessageContainer: {
    alignItems: 'flex-end',
    paddingVertical: 4,
    paddingLeft: 64,
    paddingRight: 16,
  },
  userBubble: {
    ...bubble,
    // A browser widens it for a long link.
    maxWidth: '100%',
    borderBottomRightRadius: 4,
    backgroundColor: colours.choice,
  },
  userMessageText: { ...texts.body, lineHeight: 20, color: colours.ground },
  botMessageContainer: {
    ...row,
    alignItems: 'flex-end',
    gap: 8,
    paddingVertical: 4,
    paddingLeft: 16,
    paddingRight: 40,
  },
  avatarImage: round(28),
  botBubble: { ...bubble, borderBottomLeftRadius: 4, backgroundColor: colours.grouped },
  botMessageText: { ...texts.body, lineHeight: 20 },
  underMessage: { paddingVertical: 4, paddingHorizontal: 16 },
  // Under the text that will take its place.
  waitingBubble: { ...row, alignItems: 'center', gap: 8, marginLeft: 36 },
  waitingText: { ...texts.secondary, flexShrink: 1 },
  dots: { ...row, gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colours.choice },
  greyBubble: {
    height: 40,
    marginVertical: 4,
    marginHorizontal: 16,
    borderRadius: 18,
    backgroundColor: colours.awaited,
  },
  greyAnswer: { alignSelf: 'flex-end', width: '45%' },
  // Below the messages, whose buttons it would cover.
  newsButton: { ...chip, alignSelf: 'center', marginTop: 8 },
  newsText: chipText,

  troubleText: { ...texts.secondary, paddingVertical: 8, paddingHorizontal: 16 },
  quickOptionsContainer: {
    ...row,
    flexWrap: 'wrap',
    gap: 8,
    paddingTop: 8,
    paddingHorizontal: 16,
  },
  quickOption: { ...chip, paddingHorizontal: 12 },
  quickOptionText: chipText,
  inputContainer: {
    ...row,
    alignItems: 'center',
    marginVertical: 8,
    marginHorizontal: 16,
    borderWidth: 1,
    borderColor: colours.line,
    borderRadius: corners.button,
    backgroundColor: colours.grouped,
  },
  input: {
    ...texts.body,
    ...frameless,
    flex: 1,
    minWidth: 0,
    height: 46,
    paddingVertical: 0,
    paddingLeft: 16,
  },
  sendButton: { ...centred, width: 46, height: 46 },
};
