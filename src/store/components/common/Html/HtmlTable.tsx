/*
 * Draws rows of cells that may span several columns, and leaves what is in a cell to `drawCell`.
 * The first row tells how many columns there are; each cell gets its share of them as a
 * percentage, and a table with too many is put into a sideways scrolling view.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colours, corners } from '@/theme/looks';

import type { Cell, TableBlock } from './types';

interface HtmlTableProps {
  rows: TableBlock['rows'];
  drawCell: (cell: Cell) => ReactNode;
}

/** How many columns are legible side by side; a table with more of them scrolls. */
const mostColumns = 3;
/**
 * For one column, and only used when the table scrolls.
 */
const leastWidth = 100;

export function HtmlTable({ rows, drawCell }: HtmlTableProps) {
  // Needs at least one row. If its cells span 1 and 3 columns, the width is 4: they get 25% and
  // 75%, and the table is at least 400 wide.
  const width = rows[0]!.reduce((sum, { columns }) => sum + columns, 0);
  const table = (
    <View
      role="table"
      style={[styles.table, { minWidth: width > mostColumns ? width * leastWidth : undefined }]}
    >
      {rows.map((row, index) => (
        <View key={index} role="row" style={[styles.row, index > 0 && styles.later]}>
          {row.map((cell, place) => (
            <View
              key={place}
              role={cell.isHeader ? 'columnheader' : 'cell'}
              style={[
                styles.cell,
                place > 0 && styles.next,
                cell.isHeader && styles.header,
                { width: `${(100 * cell.columns) / width}%` },
              ]}
            >
              {drawCell(cell)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
  if (width <= mostColumns) return table;
  // The tab index lets the keyboard reach the scrolling area in a browser.
  return (
    <ScrollView horizontal contentContainerStyle={styles.wide} {...{ tabIndex: 0 }}>
      {table}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  wide: { flexGrow: 1 },
  table: {
    flexGrow: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colours.line,
    borderRadius: corners.card,
    backgroundColor: colours.ground,
  },
  row: { flexDirection: 'row' },
  later: { borderTopWidth: 1, borderColor: colours.line },
  cell: { padding: 8 },
  next: { borderLeftWidth: 1, borderColor: colours.line },
  header: { backgroundColor: colours.grouped },
});
