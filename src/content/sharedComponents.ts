import { View } from 'react-native';

import type { SharedComponents } from '@/framework/documents';
import { cookieHelper } from '@/framework/storage/cookieHelper';
import { storageHelper } from '@/framework/storage/storageHelper';
import { icons } from '@/store/components/common/Icons/icons';
import { Placeholder } from '@/store/components/common/Placeholder/Placeholder';
import { Header } from '@/store/components/Custom/Header/Header';
import { ProductShowcase } from '@/store/components/Custom/ProductShowcase/ProductShowcase';
import { NotifyOnMessage } from '@/store/components/Custom/PushMessages/NotifyOnMessage';

/** The one table through which documents reach code: components, icons and helpers by name. */
export const sharedComponents: SharedComponents = {
  ui: {
    default: View,
    header: Header,
    'product-showcase': ProductShowcase,
    placeholder: Placeholder,
    'notify-on-message': NotifyOnMessage,
  },
  icons,
  utils: {
    AsyncStorage: storageHelper,
    CookieManager: cookieHelper,
  },
};
