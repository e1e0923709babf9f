import { useRef, useState } from 'react';
import { Pressable, type TextInput, View } from 'react-native';

import { takeFocus } from '@/device/keyboardFocus';
import type { Sheet } from '@/framework/documents';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Input, Text } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { ClosedSelect } from './ClosedSelect';

export interface DropDownMenuProps {
  /** Stands above the box where there is no label; a department or a city has a title of its own. */
  name: string;
  label?: string;
  /** Marks the label with a star. */
  isRequired?: boolean;
  placeholderProp?: string;
  disabled?: boolean;
  style: Sheet;
  /** With one of these two the box searches a list that is always there. */
  openDepartmentMenu?: boolean;
  openCityMenu?: boolean;
  /** The text in the box. */
  selected: string;
  /** Whether a list that folds is open. */
  valueOnPress: boolean;
  onOpen: () => void;
  onSearch: (text: string) => void;
  /** The keyboard's key was pressed. */
  onSubmit: () => void;
}

/** The box of a picker: what is chosen, or what is searched for. */
export function DropDownMenu(props: DropDownMenuProps) {
  const { name, isRequired, placeholderProp, disabled, style, selected } = props;
  const { openDepartmentMenu, openCityMenu, valueOnPress, onOpen, onSearch } = props;
  const label = props.label ?? (['Departamento', 'Ciudad'].includes(name) ? '' : name);
  const input = useRef<TextInput>(null);
  const [wasOpen, setWasOpen] = useState(false);
  if (valueOnPress && !wasOpen) setWasOpen(true);

  const typing = {
    componentRef: input,
    value: selected,
    onChangeText: onSearch,
    onSubmitEditing: props.onSubmit,
    editable: !disabled,
    selectTextOnFocus: true,
    autoCorrect: false,
    autoComplete: 'off',
    returnKeyType: 'search',
    accessibilityLabel: label || name,
    placeholderTextColor: style.addressFieldPlaceholder?.color,
  } as const;

  return (
    <View>
      {!!label && (
        <Text style={style.addressFieldText}>
          {label}
          {isRequired && <Text style={{ color: colours.action }}> *</Text>}
        </Text>
      )}
      {openDepartmentMenu || openCityMenu ? (
        <Pressable
          style={style.containerSelectDepartment}
          // The input inside is what a keyboard and a screen reader use.
          accessible={false}
          tabIndex={-1}
          onPress={() => input.current?.focus()}
        >
          <View style={style.iconWrapperDepartment}>
            <icons.SearchIcon color={colours.quiet} />
          </View>
          <Input
            {...typing}
            styles={style.inputSearchDropdownDepartment}
            placeholder={
              placeholderProp ?? `Busca tu ${openDepartmentMenu ? 'departamento' : 'ciudad'}`
            }
            onFocus={onOpen}
          />
        </Pressable>
      ) : valueOnPress ? (
        <View style={style.containerSelect}>
          <Input
            {...typing}
            styles={style.inputSearchDropdown}
            placeholder={placeholderProp ?? 'Selecciona una opción'}
          />
          <Button
            ref={takeFocus}
            style={style.iconWrapper}
            hitSlop={12}
            accessibilityLabel={`Cerrar ${label || name}`}
            onPress={onOpen}
          >
            <icons.ArrowDownAddress transform="rotate(180)" />
          </Button>
        </View>
      ) : (
        <ClosedSelect
          label={label || name}
          value={selected}
          placeholder={placeholderProp}
          disabled={disabled}
          wasOpen={wasOpen}
          style={style}
          onPress={onOpen}
        />
      )}
    </View>
  );
}
