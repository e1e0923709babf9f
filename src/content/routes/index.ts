import type { JsonRecord, RouteTree } from '@/framework/documents';
import { settings } from '@/device/settings';

const tabItem = (title: string, tabBarIconName: string): JsonRecord => ({
  title,
  tabBarIconName,
  tabBarLabelStyle: { fontSize: 10, fontFamily: 'Montserrat-SemiBold', textAlign: 'center' },
  tabBarActiveTintColor: '#005CA9',
  tabBarInactiveTintColor: '#757575',
});

export const routes: RouteTree = {
  rootType: 'Stack',
  initialRouteName: 'main',
  prefixes: [settings.NORVANTA_WEB_STORE, 'movil.norvanta.domicilios://'],
  screens: {
    main: {
      type: 'Tab',
      path: 'home',
      options: {
        headerShown: false,
        stylesLabelFocus: { fontSize: 10, fontFamily: 'Montserrat-ExtraBold', textAlign: 'center' },
        tabBarShadowVisible: true,
        tabBarStyle: {
          backgroundColor: '#fff',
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
      },
      screens: {
        home: { type: 'Component', path: 'home', options: tabItem('Tienda', 'HomeIcon') },
        categories: {
          type: 'Component',
          path: 'categories',
          options: tabItem('Categorías', 'CategoriesIcon'),
        },
        'my-profile.customer': {
          type: 'Component',
          path: 'my-profile',
          options: tabItem('Mi cuenta', 'AccountIcon'),
        },
      },
    },
    product: { type: 'Component', path: 'product/:slug?/p/:sku?/:vrumo?', options: { title: '' } },
  },
};
