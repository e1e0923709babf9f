import { View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { localDay } from '@/framework/utilities/localDay';
import { allOrders, withDay } from '@/state/orders/filterOrders';
import { filterOptions } from '@/state/orders/filterOptions';
import type { useOrderList } from '@/state/orders/useOrderList';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { icons } from '@/store/components/common/Icons/icons';
import { FilterDate } from '@/store/components/common/Picker/FilterDate';
import { FilterOptions } from '@/store/components/common/Picker/FilterOptions';
import { Input } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

interface FiltersProps extends Pick<
  ReturnType<typeof useOrderList>,
  'filter' | 'setFilter' | 'isOutdated' | 'refresh'
> {
  sheet: Sheet;
}

const choices = filterOptions.map(({ option }) => ({ label: option, value: option }));

/** What the orders can be searched by, above them. */
export function Filters({ sheet, filter, setFilter, isOutdated, refresh }: FiltersProps) {
  const { option, search, from, to } = filter;
  return (
    <View style={sheet.filters}>
      {isOutdated && <RetryNote text="No pudimos actualizar tus pedidos." retry={refresh} />}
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

      <FilterDate
        sheet={sheet}
        from={from}
        to={to}
        write={shortDay}
        onPick={(day) => setFilter(withDay(filter, day))}
      />
      <FilterOptions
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

/** "05/03/24" */
const shortDay = (day: Date) => localDay(day).slice(2).split('-').reverse().join('/');
