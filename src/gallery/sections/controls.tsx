/*
 * Shows the basic controls one by one, dressed with the theme's looks. Those that need a value,
 * such as the text input, the code and the quantity, are components with their own state, so they
 * respond to use. The rest are drawn from fixed props, and their callbacks, where given, do
 * nothing.
 */
import { useState } from 'react';

import {
  Button,
  Input,
  Link,
  OptionsListComponent,
  OtpCode,
  Quantity,
  Text,
} from '@/store/components/common/primitives';
import { colours, corners, mainButton, texts, touchSize } from '@/theme/looks';

import type { Section } from '../Section';

const label = { ...texts.body, color: '#fff' };
/**
 * The minimum height comes from touchSize rather than a number, so the field follows the theme; a
 * minimum still lets it grow with larger text.
 */
const line = {
  ...texts.body,
  minHeight: touchSize,
  borderWidth: 1,
  borderColor: colours.line,
  borderRadius: corners.card,
  paddingHorizontal: 12,
};

/**
 * Both option pieces share this list, so the single and the multiple choice can be compared on
 * equal content.
 */
const options = [
  { title: 'En casa', description: 'Te lo llevamos', value: 'home' },
  { title: 'En la tienda', description: 'Lo recoges', value: 'shop' },
];
const optionStyles = {
  placeholderStyle: texts.sectionTitle,
  itemContainer: { gap: 12, paddingVertical: 6 },
  itemTitle: texts.body,
  itemDescription: texts.secondary,
  circleCheck: { stroke: '#fff' },
};

export const controls: Section = {
  title: 'Controles',
  pieces: {
    Button: () => (
      <Button style={mainButton}>
        <Text style={label}>Agregar</Text>
      </Button>
    ),
    'Button, cargando': () => <Button style={mainButton} isLoading />,
    // A named function rather than an arrow, as it calls a hook: the capitalised name marks it as
    // a component.
    Input: function Typed() {
      const [value, setValue] = useState('');
      return (
        <Input
          styles={line}
          value={value}
          onChangeText={setValue}
          placeholder="Nombre"
          accessibilityLabel="Nombre"
          placeholderTextColor={colours.quiet}
        />
      );
    },
    Link: () => <Link text="Ver todas" href="/home" style={{ text: linkText }} />,
    // Three digits out of six fill the code at first, which shows filled and empty places
    // together.
    OtpCode: function Code() {
      const [code, setCode] = useState('204');
      return <OtpCode code={code} setCode={setCode} maximumLength={6} setIsPinReady={() => {}} />;
    },
    'OptionsListComponent, una': () => (
      <OptionsListComponent
        list={options}
        styles={optionStyles}
        placeholder="¿Cómo lo quieres?"
        onChangeText={() => {}}
      />
    ),
    'OptionsListComponent, varias': () => (
      <OptionsListComponent multi list={options} styles={optionStyles} onChangeText={() => {}} />
    ),
    // The count starts at 1, so one decrease gives 0, the same value that handleRemove sets.
    Quantity: function Count() {
      const [value, setValue] = useState(1);
      return (
        <Quantity
          value={value}
          increase={() => setValue(value + 1)}
          decrease={() => setValue(value - 1)}
          handleRemove={() => setValue(0)}
        />
      );
    },
  },
};

/**
 * Declared below the section that uses it, which works because Link reads it while rendering.
 * Reading it as the section is built would throw.
 */
const linkText = { ...texts.body, color: colours.choice, paddingVertical: 12 };
