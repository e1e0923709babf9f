/*
 * Turns the options of a route entry, where components and hooks stand as names, into options that
 * hold functions to draw with. getConfig chooses by the entry's type: a tab navigator gets the
 * label, icon or button of the one screen asked for, a plain screen gets its header's sides, and
 * other navigators keep their options as they are. Names are looked up in the maps that the caller
 * hands in, and one that isn't there leaves its part out or, for a hook, makes the icon a mere
 * picture.
 */
import type { ComponentType, ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import type { CompiledHooks, IconProps, JsonRecord, OmniHook, RouteEntry } from '../documents';
import { NavigatorType } from './NavigatorType';

type Icons = Record<string, ComponentType<IconProps>>;
type Ui = Record<string, ComponentType<any>>;

/** The keys of a route's options that the engine reads itself. */
interface EngineOptions {
  title?: string;
  /**
   * Read only for a tab that shows its custom component: it then stands in place of the bar's
   * button.
   */
  preventDefault?: boolean;
  tabBarIconName?: string;
  tabBarItemHide?: boolean;
  tabBarLabelStyle?: StyleProp<TextStyle>;
  /**
   * Comes from the navigator's options, as one style for all its tabs; the other keys for tabs are
   * read from the screen's.
   */
  stylesLabelFocus?: StyleProp<TextStyle>;
  tabBarActiveTintColor?: string;
  tabBarInactiveTintColor?: string;
  customComponent?: string;
  headerRightTitle?: string;
  headerRightContainerStyle?: StyleProp<TextStyle>;
  headerRightIconName?: string;
  headerRightLogic?: string;
  headerLeftIconName?: string;
  headerLeftLogic?: string;
  /**
   * Never drawn here: it is what a screen reader says for a left icon that can be pressed.
   */
  headerBackTitle?: string;
}

/** Large system fonts enlarge texts in bars only as far as their place allows. */
const maxFontSizeMultiplier = 1.2;

/** The navigator's options for a route, with what the entry's options name drawn. */
export function getConfig(
  entry: RouteEntry,
  route: { name: string },
  icons: Icons,
  ui: Ui,
  hooks: CompiledHooks = {},
): JsonRecord {
  const options: EngineOptions = entry.options ?? {};
  switch (entry.type) {
    case NavigatorType.tab: {
      // The entry is the whole tab navigator, and the route's name picks the screen whose tab is
      // asked for.
      const child: EngineOptions = entry.screens?.[route.name]?.options ?? {};
      // What is drawn comes last, so that it wins over an option of the same name.
      return { ...options, ...tabItem(child, options.stylesLabelFocus, icons, ui) };
    }
    case NavigatorType.component:
      return { ...options, ...headerParts(options, icons, hooks) };
    default:
      return { ...options };
  }
}

function tabItem(
  child: EngineOptions,
  stylesLabelFocus: StyleProp<TextStyle>,
  icons: Icons,
  ui: Ui,
): JsonRecord {
  const Icon = icons[child.tabBarIconName ?? ''];
  const Custom = ui[child.customComponent ?? ''];
  // An icon goes before a custom component where a screen names both.
  if (Icon) return iconTab(child, stylesLabelFocus, Icon);
  if (!Custom) return {};
  return {
    tabBarIcon: () => <Custom />,
    // A component that takes the press itself is the whole tab: inside a button of the bar, a screen
    // reader would find the bar's button, which does nothing.
    ...(child.preventDefault && {
      // It leaves out the props that the bar passes, with the icon among their children, so the
      // component isn't drawn twice.
      tabBarButton: () => (
        <View style={styles.tab}>
          <Custom />
        </View>
      ),
    }),
  };
}

function iconTab(
  child: EngineOptions,
  stylesLabelFocus: StyleProp<TextStyle>,
  Icon: ComponentType<IconProps>,
): JsonRecord {
  const { title, tabBarLabelStyle, tabBarActiveTintColor, tabBarInactiveTintColor } = child;
  return {
    // The focused style replaces the other one and isn't laid over it: a size that only
    // `tabBarLabelStyle` sets is gone on focus. The bar's colour stands last and wins over one in
    // either style.
    tabBarLabel: ({ focused, color }: { focused: boolean; color: string }) => (
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        style={[styles.tabLabel, focused ? stylesLabelFocus : tabBarLabelStyle, { color }]}
      >
        {title}
      </Text>
    ),
    tabBarIcon: ({ focused, color, size }: { focused: boolean; color: string; size: number }) => (
      <Icon
        width={size}
        height={size}
        color={color}
        fill={focused ? tabBarActiveTintColor : tabBarInactiveTintColor}
      />
    ),
    tabBarAccessibilityLabel: title,
    tabBarActiveTintColor,
    tabBarInactiveTintColor,
    ...(child.tabBarItemHide && {
      // Without a button nothing is drawn, and without display the item takes no room among the
      // others.
      tabBarButton: () => null,
      tabBarItemStyle: { display: 'none' },
    }),
  };
}

function headerParts(options: EngineOptions, icons: Icons, hooks: CompiledHooks): JsonRecord {
  const { headerRightTitle, headerRightContainerStyle, headerBackTitle = 'Volver' } = options;
  const Right = icons[options.headerRightIconName ?? ''];
  const Left = icons[options.headerLeftIconName ?? ''];
  const parts: { headerRight?: () => ReactNode; headerLeft?: () => ReactNode } = {};

  if (Right) {
    // With an icon the title isn't drawn but only read out, and the screen's own title serves
    // where there is none for the right side.
    const label = headerRightTitle ?? options.title;
    parts.headerRight = () => headerIcon(Right, label, hooks[options.headerRightLogic ?? '']);
  } else if (headerRightTitle) {
    parts.headerRight = () => (
      <Text maxFontSizeMultiplier={maxFontSizeMultiplier} style={headerRightContainerStyle}>
        {headerRightTitle}
      </Text>
    );
  }
  if (Left) {
    parts.headerLeft = () =>
      headerIcon(Left, headerBackTitle, hooks[options.headerLeftLogic ?? '']);
  }
  // A side without a drawing has no key at all, so spreading this in getConfig can't cover an
  // option with undefined.
  return parts;
}

/**
 * The hook runs at the press, not while drawing, and gets a shallow copy with the event's own
 * fields.
 */
function headerIcon(Icon: ComponentType<IconProps>, label?: string, run?: OmniHook) {
  const icon = <Icon width={24} height={24} color="#000" />;
  if (!run) return icon;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={(event) => run({ ...event })}
      style={({ pressed }) => [styles.headerButton, pressed && styles.pressed]}
    >
      {icon}
    </Pressable>
  );
}

/**
 * The button measures 44 around an icon of 24, which leaves 10 on each side for the finger.
 */
const styles = StyleSheet.create({
  // At the lower edge, so that it stands on one line with that of a tab that draws itself.
  tabLabel: { marginTop: 'auto', marginBottom: 5 },
  tab: { flex: 1, height: '100%', justifyContent: 'center' },
  headerButton: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
