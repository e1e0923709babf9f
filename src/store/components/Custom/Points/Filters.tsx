/*
 * Draws the two ways to narrow the movements, by dates and by kind, and a note to try again when
 * choosing a kind has failed. It holds no state: the filter comes in from useTransactions and each
 * choice goes back to it through chooseDay and chooseGroup. Dates are written day first, with one
 * added to the month because JavaScript counts months from 0, so 5 March 2024 has month 2 and
 * reads "5/3/2024".
 */
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import type { TransactionGroup } from '@/state/points/normalizeTransactions';
import type { useTransactions } from '@/state/points/useTransactions';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { FilterDate } from '@/store/components/common/Picker/FilterDate';
import { FilterOptions } from '@/store/components/common/Picker/FilterOptions';

/**
 * Picked from what the hook returns, so a change to its shape shows up here when types are
 * checked.
 */
type FiltersProps = Pick<
  ReturnType<typeof useTransactions>,
  'filter' | 'isFiltering' | 'failedGroup' | 'chooseGroup' | 'chooseDay'
>;

/**
 * The label is what the member reads, the value is what chooseGroup receives. The cast at onPick
 * checks nothing at run time, so it holds only as long as the options come from this list.
 */
const groups: { label: string; value: TransactionGroup }[] = [
  { label: 'Todos', value: 'todos' },
  { label: 'Acumulación', value: 'acumulacion' },
  { label: 'Redención', value: 'redencion' },
  { label: 'Vencidos', value: 'vencidos' },
];

/** What the member can narrow the movements down by, above them. */
export function Filters({ filter, isFiltering, failedGroup, ...actions }: FiltersProps) {
  // A retry calls chooseGroup with the group that failed, not with filter.group.
  const { chooseGroup, chooseDay } = actions;
  const sheet = useStyles('qp-points');
  const byDate = useStyles('filter-date-transactions');
  const byKind = useStyles('filter-options-transactions');
  return (
    <View style={sheet.filters}>
      <FilterDate
        sheet={byDate}
        from={filter.from}
        to={filter.to}
        write={shortDay}
        isLocked={isFiltering}
        onPick={chooseDay}
      />
      <DividerLine style="divider-cqp-filters" />
      <FilterOptions
        sheet={byKind}
        items={groups}
        value={filter.group}
        onPick={(group) => chooseGroup(group as TransactionGroup)}
      />
      {failedGroup && (
        <RetryNote
          style={sheet.failedFilter}
          text="No pudimos filtrar tus movimientos."
          retry={() => chooseGroup(failedGroup)}
        />
      )}
    </View>
  );
}

/** "5/3/2024", as on the movements. */
const shortDay = (day: Date) => [day.getDate(), day.getMonth() + 1, day.getFullYear()].join('/');
