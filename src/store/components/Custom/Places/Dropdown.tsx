import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { onBackPress } from '@/device/backButton';
import { useIsOnTop } from '@/device/modal/useIsOnTop';
import { nestedList } from '@/device/nestedList';
import { withoutAccents } from '@/framework/utilities/withoutAccents';
import { Button, Icons, LiveText, Text } from '@/store/components/common/primitives';
import { List } from '@/store/components/common/List/List';
import { colours, touchSize } from '@/theme/looks';

import { DropDownMenu, type DropDownMenuProps } from './DropDownMenu';

interface DropdownProps extends Omit<
  DropDownMenuProps,
  'selected' | 'valueOnPress' | 'onOpen' | 'onSearch' | 'onSubmit'
> {
  options: readonly string[];
  value?: string;
  onChange: (option: string) => void;
  setOpenDepartmentMenu?: (isOpen: boolean) => void;
  setOpenCityMenu?: (isOpen: boolean) => void;
}

/** What a customer has typed, and what it was typed for: another choice or other options make it void. */
interface Search {
  text: string;
  value: string;
  options: readonly string[];
}

const rowHeight = touchSize + 4;

/**
 * Chooses one of many texts, which can be searched. The list unfolds under its box, or fills the room that it
 * gets while a menu is open.
 */
export function Dropdown({ options, value = '', onChange, ...props }: DropdownProps) {
  const { style, openDepartmentMenu, openCityMenu, setOpenDepartmentMenu, setOpenCityMenu } = props;
  const [search, setSearch] = useState<Search>();
  const [isExpanded, setExpanded] = useState(false);
  const [isMistaken, setMistaken] = useState(false);

  const typed = search?.value === value ? search : undefined;
  const text = typed?.text ?? value;
  const found = typed?.options === options ? matching(options, typed.text) : options;
  const isFullList = openDepartmentMenu || openCityMenu;

  function toggle() {
    const isChoice = !text || plain(text) === plain(value);
    setMistaken(!isChoice);
    if (!isChoice) return;
    if (isExpanded && !isFullList) fold();
    else setExpanded(!isExpanded);
  }

  function close() {
    setSearch(undefined);
    setMistaken(false);
    fold();
  }

  function fold() {
    // The search field goes. Android would give its focus, and what is typed next, to the form's first field.
    Keyboard.dismiss();
    setExpanded(false);
  }

  const goBack = useEffectEvent(close);
  const takesBack = useIsOnTop() && isExpanded;
  useEffect(() => (takesBack ? onBackPress(() => goBack()) : undefined), [takesBack]);

  function onSearch(newText: string) {
    setSearch({ text: newText, value, options });
    setMistaken(false);
  }

  function handleSelect(option: string) {
    setOpenDepartmentMenu?.(false);
    setOpenCityMenu?.(false);
    close();
    onChange(option);
  }

  /** The keyboard's key takes the option that is found alone, or typed whole. */
  function submit() {
    const named = found.length > 1 ? found.filter((one) => plain(one) === plain(text)) : found;
    if (typed?.text && named.length === 1) handleSelect(named[0]!);
    else toggle();
  }

  return (
    <View style={[style.containerDropDown, isFullList && styles.filling]}>
      <DropDownMenu
        {...props}
        selected={text}
        valueOnPress={isExpanded}
        onOpen={toggle}
        onSearch={onSearch}
        onSubmit={submit}
      />
      {(isFullList || isExpanded) &&
        (found.length === 0 ? (
          <LiveText style={[style.textOption, styles.nothing]}>
            No se encontraron coincidencias
          </LiveText>
        ) : (
          <List
            // What is found begins at the top, however far the list was scrolled.
            key={typed?.text}
            style={isFullList ? styles.filling : [style.containerOptions, unfolded(found)]}
            data={found}
            keyExtractor={(option) => option}
            estimatedItemSize={rowHeight}
            {...nestedList}
            renderItem={({ item: option }) => (
              <Button
                style={styles.option}
                accessibilityState={{ selected: option === value }}
                onPress={() => handleSelect(option)}
              >
                <Text style={isFullList ? style.textOptionDepartment : style.textOption}>
                  {option}
                </Text>
                {option === value && <Icons.Check stroke={colours.choice} />}
              </Button>
            )}
          />
        ))}
      {isMistaken && (
        <LiveText style={style.textError}>Por favor selecciona una opción valida</LiveText>
      )}
    </View>
  );
}

/** Few type the accents of a name, and keyboards put a blank behind a word that they complete. */
const plain = (text: string) => withoutAccents(text).trim();

const matching = (options: readonly string[], text: string) =>
  options.filter((option) => plain(option).includes(plain(text)));

/** Up to five options stand under the box, the others by scrolling. */
const unfolded = ({ length }: readonly string[]) => ({
  flexGrow: 0,
  flexBasis: Math.min(length, 5) * rowHeight,
});

const styles = StyleSheet.create({
  filling: { flex: 1 },
  nothing: { paddingVertical: 14, paddingHorizontal: 12 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: rowHeight,
    gap: 12,
    paddingHorizontal: 12,
  },
});
