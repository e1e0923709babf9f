/*
 * Checks how much FootRoom adds to a bar's style for a given bottom inset, with tabs, a sheet or
 * an open keyboard around it. The helpers build the bar inside a fixed safe area and read back its
 * flattened style.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { SheetGround } from '../Sheet/SheetGround';
import { FootRoom } from './FootRoom';

const on = (bottom: number, bar: React.ReactNode) => (
  <SafeAreaInsetsContext value={{ top: 0, bottom, left: 0, right: 0 }}>{bar}</SafeAreaInsetsContext>
);
const bar = (style?: ViewStyle) => <FootRoom testID="bar" style={style} />;
const look = () => StyleSheet.flatten(screen.getByTestId('bar').props.style) ?? {};

// The inset of 48 is added to the most specific bottom padding: 12 from paddingVertical beats 16
// from padding and gives 60, while a paddingBottom of 8 beats both and gives 56. A fixed height
// grows as well, from 88 to 136, or the padding would eat into the content.
test.each<[string, ViewStyle | undefined, ViewStyle]>([
  ['nothing', undefined, { paddingBottom: 48 }],
  ['a padding all around', { padding: 16 }, { paddingBottom: 64 }],
  ['one above and below', { padding: 16, paddingVertical: 12 }, { paddingBottom: 60 }],
  ['one below', { paddingVertical: 12, paddingBottom: 8 }, { paddingBottom: 56 }],
  ['a height', { height: 88, paddingVertical: 20 }, { height: 136, paddingBottom: 68 }],
])("keeps clear of the system's buttons, on top of %s", (_, style, expected) => {
  render(on(48, bar(style)));
  expect(look()).toEqual({ ...style, ...expected });
});

test('is as its style says where the system draws nothing', () => {
  render(on(0, bar({ padding: 16 })));
  expect(look()).toEqual({ padding: 16 });
});

test('leaves the room to the tabs below it, which a sheet covers', () => {
  // The tab bar's height in the context is what tells the bar that something else already stands
  // at the foot.
  const aboveTabs = (content: React.ReactNode) =>
    on(48, <BottomTabBarHeightContext value={80}>{content}</BottomTabBarHeightContext>);
  render(aboveTabs(bar()));
  expect(look()).toEqual({});
  // A sheet lies over the tabs, so a bar within it meets the system's buttons itself and needs the
  // 48 again.
  render(aboveTabs(<SheetGround isOpen>{bar()}</SheetGround>));
  expect(look()).toEqual({ paddingBottom: 48 });
});

test("stands right on the keyboard, which covers the system's buttons", () => {
  render(on(48, bar()));
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', {}));
  expect(look()).toEqual({});
  act(() => void DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(look()).toEqual({ paddingBottom: 48 });
});
