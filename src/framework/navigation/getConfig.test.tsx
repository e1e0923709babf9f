import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import type { IconProps, JsonRecord } from '../documents';
import { getConfig } from './getConfig';

/**
 * The props land on the view itself, so that a test can read the size and colours that the icon
 * was given.
 */
const icons = { HomeIcon: (props: IconProps) => <View testID="icon" {...props} /> };
const ui = { cart: () => <View testID="cart" /> };

/**
 * The options under test are those of the screen; `headerShown` and `stylesLabelFocus` are the
 * navigator's own and come along in each result.
 */
const tabConfig = (child: JsonRecord) =>
  getConfig(
    {
      type: 'Tab',
      options: { headerShown: false, stylesLabelFocus: { fontSize: 11 } },
      screens: { home: { type: 'Component', options: child } },
    },
    { name: 'home' },
    icons,
    ui,
  ) as Record<string, (state: object) => React.ReactElement>;

const headerConfig = (options: JsonRecord, hooks = {}) =>
  getConfig({ type: 'Component', options }, { name: 'login' }, icons, ui, hooks) as Record<
    string,
    () => React.ReactElement
  >;

// The focused label takes the navigator's size 11, the other one the screen's 10. The bar's colour
// "tint" goes to the text in both, while the icon's fill follows the focus.
test.each([
  [true, { fontSize: 11 }, 'blue'],
  [false, { fontSize: 10 }, 'grey'],
])('a tab with an icon, focused: %s', (focused, labelStyle, fill) => {
  const config = tabConfig({
    title: 'Tienda',
    tabBarIconName: 'HomeIcon',
    tabBarLabelStyle: { fontSize: 10 },
    tabBarActiveTintColor: 'blue',
    tabBarInactiveTintColor: 'grey',
  });
  render(
    <>
      {config.tabBarIcon!({ focused, color: 'tint', size: 25 })}
      {config.tabBarLabel!({ focused, color: 'tint' })}
    </>,
  );
  expect(screen.getByTestId('icon').props).toMatchObject({ width: 25, height: 25, fill });
  expect(screen.getByText('Tienda')).toHaveStyle({ ...labelStyle, color: 'tint' });
});

test.each([
  ['its component for want of an icon', { customComponent: 'cart' }, ['headerShown', 'tabBarIcon']],
  [
    'its component as the whole tab when it takes the press',
    { customComponent: 'cart', preventDefault: true },
    ['headerShown', 'tabBarButton', 'tabBarIcon'],
  ],
  ['nothing of its own otherwise', { tabBarIconName: 'Unknown' }, ['headerShown']],
])('a tab shows %s', (_, child, keys) => {
  // The navigator's options are passed on whole, so this key is in each result and says nothing
  // about the tab.
  const { stylesLabelFocus, ...config } = tabConfig(child);
  expect(Object.keys(config).sort()).toEqual(keys);
});

test('a header icon takes the place of the title and runs the hook that the screen imported', () => {
  const options = {
    headerRightTitle: 'Salir',
    headerRightIconName: 'HomeIcon',
    headerRightLogic: 'useLogout',
  };
  const useLogout = jest.fn();
  render(headerConfig(options, { useLogout }).headerRight!());
  fireEvent.press(screen.getByRole('button', { name: 'Salir' }), { type: 'press' });
  expect(useLogout).toHaveBeenCalledWith({ type: 'press' });

  // Without the hook the same options give a bare icon. `screen` now reads this second drawing, so
  // the button of the first isn't found.
  render(headerConfig(options).headerRight!());
  expect(screen.getByTestId('icon')).toBeVisible();
  expect(screen.queryByRole('button')).toBeNull();
});
