import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { TouchableOpacity } from '@/device/touchable';
import type { BlockNode, Sheet } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';

import { Icons } from '../Icons/kitIcons';

import { Text } from './Text';

export interface OptionEntry {
  title?: string;
  description?: string;
  /** What choosing it reports. Options of one value are chosen together. */
  value: any;
  /** Stands in the row, or under a row with a title once that is chosen. */
  children?: BlockNode[];
}

interface OptionsListProps {
  list?: OptionEntry[];
  /** Lets several be chosen. */
  multi?: boolean;
  styles?: Sheet;
  placeholder?: string;
  /** Gets the chosen value, or with `multi` the list of them in the order of choosing. */
  onChangeText: (chosen: any) => void;
}

/** A list to choose from. It opens with nothing chosen. */
export function OptionsListComponent(props: OptionsListProps) {
  const { list = [], multi = false, styles, placeholder, onChangeText } = props;
  const [chosen, setChosen] = useState<unknown[]>(multi ? [] : ['']);

  function choose(value: unknown) {
    const next = !multi
      ? [value]
      : chosen.includes(value)
        ? chosen.filter((_, place) => place !== chosen.indexOf(value))
        : [...chosen, value];
    setChosen(next);
    onChangeText(multi ? next : value);
  }

  return (
    <View style={[own.list, styles?.listStyle]}>
      {placeholder && <Text style={styles?.placeholderStyle}>{placeholder}</Text>}
      <ScrollView
        showsVerticalScrollIndicator={false}
        // Else the first tap on an option only closes the keyboard.
        keyboardShouldPersistTaps="handled"
        accessibilityRole={multi ? undefined : 'radiogroup'}
        accessibilityLabel={placeholder}
      >
        {list.map((option, index) => (
          <Option
            key={index}
            option={option}
            multi={multi}
            isChosen={chosen.includes(option.value)}
            styles={styles}
            onPress={() => choose(option.value)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

interface OptionProps extends Pick<OptionsListProps, 'multi' | 'styles'> {
  option: OptionEntry;
  isChosen: boolean;
  onPress: () => void;
}

function Option({ option, multi, isChosen, styles, onPress }: OptionProps) {
  const { title, description } = option;
  // The nodes are children of the option itself, a record that stays the same from draw to draw.
  const content = useChildren(option);
  return (
    <View>
      <TouchableOpacity
        style={[own.row, styles?.itemContainer, isChosen && styles?.itemContainerSelected]}
        accessibilityRole={multi ? 'checkbox' : 'radio'}
        accessibilityState={{ checked: isChosen }}
        aria-checked={isChosen}
        onPress={onPress}
      >
        <View style={[own.ring, styles?.circle, isChosen && styles?.circleSelected]}>
          {isChosen && (
            <View style={[own.dot, styles?.isSelectedStyle]}>
              <Icons.Check stroke={styles?.circleCheck?.stroke ?? '#000'} />
            </View>
          )}
        </View>
        <View style={own.texts}>
          {title && <Text style={styles?.itemTitle}>{title}</Text>}
          {description && <Text style={styles?.itemDescription}>{description}</Text>}
          {!title && !description && content}
        </View>
      </TouchableOpacity>
      {title && isChosen && content.length > 0 && <View style={own.revealed}>{content}</View>}
    </View>
  );
}

const round = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

const own = StyleSheet.create({
  list: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  texts: { flex: 1 },
  ring: { ...round(32), borderWidth: 1, borderColor: '#E1E1E1' },
  dot: { ...round(26), backgroundColor: '#25D366' },
  revealed: { marginTop: 16 },
});
