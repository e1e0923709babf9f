import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { StatusBar, StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { navigation } from '../navigation/linkTo';
import { StatusSigns, StatusStrip, useStatusStrip } from './statusStrip';

const red = '#E30613';
const blue = 'rgb(0, 92, 169)';

function Header({ colour }: { colour: string }) {
  useStatusStrip(colour);
  return <Text>{colour}</Text>;
}

const screens = {
  Red: () => (
    <>
      <Header colour={red} />
      <Header colour="#FFFFFF" />
    </>
  ),
  Blue: () => <Header colour={blue} />,
  White: () => <Header colour="#FFFFFF" />,
  Bare: () => null,
};
type Name = keyof typeof screens;

const { Navigator, Screen } = createNativeStackNavigator();

const look = () => [
  StyleSheet.flatten(screen.UNSAFE_getByType(SafeAreaView).props.style).backgroundColor,
  screen.UNSAFE_getByType(StatusBar).props.barStyle,
];

test('the strip goes on the uppermost header in front, with signs that can be seen there', async () => {
  render(
    <>
      <StatusStrip />
      <StatusSigns />
      <NavigationContainer ref={navigation}>
        <Navigator screenOptions={{ headerShown: false }}>
          {Object.entries(screens).map(([name, component]) => (
            <Screen key={name} name={name} component={component} />
          ))}
        </Navigator>
      </NavigationContainer>
    </>,
  );
  const open = (name: Name) => act(async () => navigation.navigate(name as never));
  const goBack = () => act(async () => navigation.goBack());

  const onRed = [red, 'light-content'];
  await act(async () => {});
  expect(look()).toEqual(onRed);
  await open('Blue');
  expect(look()).toEqual([blue, 'light-content']);
  await open('White');
  expect(look()).toEqual(['#FFFFFF', 'dark-content']);
  await open('Bare');
  expect(look()).toEqual([undefined, 'dark-content']);
  for (let left = 3; left > 0; left--) await goBack();
  expect(look()).toEqual(onRed);
});
