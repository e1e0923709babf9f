import { colours, corners, texts, touchSize } from '@/theme/looks';

import { row, spacedRow } from './shared';

/** A field with which a list is narrowed. */
export const field = {
  ...spacedRow,
  gap: 8,
  minHeight: touchSize,
  paddingHorizontal: 12,
  borderWidth: 1,
  borderColor: colours.line,
  borderRadius: corners.card,
  backgroundColor: colours.ground,
};
const title = texts.strong;
/** The size of texts in a low window. */
const smallText = { fontSize: '{fontSize[2]}' };

/** The looks of a `FilterDate`. */
export const dayFilter = {
  filterByDateContainer: { gap: 8 },
  filterTitle: title,
  filterRow: { ...row, gap: 12 },
  datePickerContainer: { ...field, flex: 1, paddingVertical: 4 },
  // Large letters wrap, and leave the arrow its room.
  datePickerTexts: { flexShrink: 1 },
  datePickerText: texts.secondary,
  dateText: texts.body,
  smallLabel: { fontSize: 10 },
  smallText,
  lockedDate: { flex: 1, opacity: 0.5 },
};

/** The looks of `FilterOptions`. */
export const kindFilter = {
  filterContainer: { ...row, alignItems: 'center', gap: 12 },
  filterText: title,
  filterButton: { ...field, flex: 1 },
  filterButtonText: { ...texts.body, flexShrink: 1 },
  smallText,
  smallOption: smallText,
};
