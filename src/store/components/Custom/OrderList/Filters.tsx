import { View } from 'react-native';

import { DatePicker } from '@/device/datePicker';
import type { Sheet } from '@/framework/documents';
import { localDay } from '@/framework/utilities/localDay';
import { allOrders, withDay } from '@/state/orders/filterOrders';
import { filterOptions } from '@/state/orders/filterOptions';
import type { useOrderList } from '@/state/orders/useOrderList';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { ArrowDownCategory } from '@/store/components/common/Icons/ArrowDownCategory';
import { icons } from '@/store/components/common/Icons/icons';
import { FilterRow } from '@/store/components/common/Picker/FilterRow';
import { Button, Input, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

interface FiltersProps extends Pick<
  ReturnType<typeof useOrderList>,
  'filter' | 'setFilter' | 'isOutdated' | 'refresh'
> {
  sheet: Sheet;
}

const choices = filterOptions.map(({ option }) => ({ label: option, value: option }));

/** Above the orders: what they can be searched by. */
export function Filters({ sheet, filter, setFilter, isOutdated, refresh }: FiltersProps) {
  const { option, search, from, to } = filter;
  const today = new Date();
  return (
    <View style={sheet.filters}>
      {isOutdated && (
        <View style={sheet.outdated}>
          <RetryNote text="No pudimos actualizar tus pedidos." retry={refresh} />
        </View>
      )}
      <View style={sheet.searchContainer}>
        <Input
          styles={sheet.searchInput}
          placeholder="Busca por número de pedido…"
          placeholderTextColor={colours.quiet}
          accessibilityLabel="Busca por número de pedido"
          keyboardType="numeric"
          returnKeyType="done"
          value={search}
          onChangeText={(text) => setFilter({ ...allOrders, search: text })}
        />
        <icons.SearchIcon color={colours.quiet} width={20} height={20} viewBox="0 0 24 24" />
      </View>

      <View style={sheet.filterByDateContainer}>
        <Text style={sheet.filterTitle}>Filtra por fechas</Text>
        <View style={sheet.filterRow}>
          <DatePicker
            isRecent
            label="Desde"
            value={from}
            maximum={to ?? today}
            onPick={(day) => setFilter(withDay(filter, { from: day }))}
          >
            <DateBox sheet={sheet} label="Desde" day={from} />
          </DatePicker>
          {from ? (
            <DatePicker
              isRecent
              label="Hasta"
              value={to}
              maximum={today}
              onPick={(day) => setFilter(withDay(filter, { to: day }))}
            >
              <DateBox sheet={sheet} label="Hasta" day={to} />
            </DatePicker>
          ) : (
            <Button disabled style={sheet.lockedDate}>
              <DateBox sheet={sheet} label="Hasta" />
            </Button>
          )}
        </View>
      </View>

      <FilterRow
        sheet={sheet}
        items={choices}
        value={option.option}
        onPick={(value) =>
          setFilter({
            ...allOrders,
            option: filterOptions.find((one) => one.option === value)!,
          })
        }
      />
    </View>
  );
}

interface DateBoxProps {
  sheet: Sheet;
  label: string;
  day?: Date;
}

const DateBox = ({ sheet, label, day }: DateBoxProps) => (
  <View style={sheet.datePickerContainer}>
    <View style={sheet.datePickerTexts}>
      <Text style={sheet.datePickerText}>{label}</Text>
      <Text style={sheet.dateText}>{day ? shortDay(day) : 'DD/MM/AA'}</Text>
    </View>
    <Chevron />
  </View>
);

/** "05/03/24" */
const shortDay = (day: Date) => localDay(day).slice(2).split('-').reverse().join('/');

const Chevron = () => <ArrowDownCategory width={14} height={14} viewBox="0 0 22 22" />;
