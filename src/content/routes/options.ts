import type { JsonRecord } from '@/framework/documents';

/** Sets of navigator options that routes share. */

export const noHeader = { headerShown: false };

const white = { backgroundColor: '#fff' };
const tints = { tabBarActiveTintColor: '#005CA9', tabBarInactiveTintColor: '#757575' };

/** Options of tabs whose screen is built with the navigator, and starts anew each time its tab is opened. */
export const freshOnFocus = {
  lazy: false,
  unmountOnBlur: true,
  detachInactiveScreens: false,
  freezesOnBlur: true,
};

// Tabs

export const tabBar = {
  ...noHeader,
  tabBarShadowVisible: true,
  stylesLabelFocus: { fontSize: 10, fontFamily: 'Montserrat-ExtraBold', textAlign: 'center' },
  tabBarStyle: {
    ...white,
    height: 80,
    borderTopWidth: 0,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 12 },
    shadowOpacity: 0.88,
    shadowRadius: 16,
    elevation: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  tabBarItemStyle: { paddingVertical: 10, paddingHorizontal: 0 },
};

export const tabItem = (title: string, tabBarIconName: string): JsonRecord => ({
  title,
  tabBarIconName,
  ...freshOnFocus,
  tabBarLabelStyle: { fontSize: 10, fontFamily: 'Montserrat-SemiBold', textAlign: 'center' },
  ...tints,
});

const wrappingRow = { display: 'flex', flexDirection: 'row', flexWrap: 'wrap' };

/** The options of the lists tab, which draws itself and handles its presses. */
export const listsTab = {
  title: '',
  ...freshOnFocus,
  tabBarIconStyle: {
    flex: 1,
    ...wrappingRow,
    width: 80,
    height: 80,
    paddingVertical: 13,
    position: 'relative',
  },
  tabBarLabelStyle: { display: 'none' },
  tabBarItemStyle: { width: 80, height: 80, ...wrappingRow },
  ...tints,
  customComponent: 'custom-tab-my-lists',
  preventDefault: true,
};

const withoutButton = { tabBarIconName: 'HomeIcon', tabBarItemHide: true };

/** The options of a screen that shows with the tab bar, but has no button there. */
export const hiddenTab = { ...withoutButton, tabBarItemStyle: { display: 'none' } };

/** The options of such a screen where it covers the tabs. */
export const coveringTabs = { ...withoutButton, ...noHeader, detachInactiveScreens: false };

// Headers. Only the checkout's shows.

const plainHeader = { ...noHeader, title: '', headerShadowVisible: false, headerStyle: white };
const centred = { headerTitleAlign: 'center' };

export const signInHeader = { ...plainHeader, ...centred };

const stepText = { fontWeight: '700', fontSize: 16, fontFamily: 'SFUIText-Bold' };
const stepHeader = (step: number) => ({
  ...plainHeader,
  headerTintColor: '#757575',
  headerRightTitle: `Paso ${step} de 3`,
});

export const stepHeaders = [
  { ...stepHeader(1), headerRightContainerStyle: stepText },
  { ...stepHeader(2), ...centred, headerTitleStyle: stepText },
  { ...stepHeader(3), ...centred, headerRightContainerStyle: stepText },
] as const;

const titleText = { fontWeight: '500', fontSize: 16, fontFamily: 'SFUIText-Medium' };

export const codeHeader = {
  ...plainHeader,
  ...centred,
  headerRightTitle: 'Código por correo',
  headerRightContainerStyle: { fontSize: 14, fontFamily: 'SFUIText-Bold' },
  headerTintColor: '#000',
  headerTitleStyle: { ...titleText, letterSpacing: 1.3 },
};

export const checkoutHeader = {
  ...plainHeader,
  ...centred,
  headerShown: true,
  title: 'Checkout',
  headerTintColor: '#000',
  headerTitleStyle: { ...titleText, letterSpacing: 1.5 },
  headerBackTitle: 'Volver',
};
