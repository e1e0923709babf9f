import { View } from 'react-native';

import type { SharedComponents } from '@/framework/documents';
import { IfConditionalHandler } from '@/framework/hooks/steps/IfConditionalHandler';
import { NormalizeDate } from '@/framework/hooks/steps/NormalizeDate';
import { NormalizeUserAddress } from '@/framework/hooks/steps/NormalizeUserAddress';
import { normalizeIdCart } from '@/framework/hooks/steps/normalizeIdCart';
import { normalizeUser } from '@/framework/hooks/steps/normalizeUser';
import { cookieHelper } from '@/framework/storage/cookieHelper';
import { storageHelper } from '@/framework/storage/storageHelper';
import { makeid } from '@/framework/utilities/makeid';
import { randomPassword } from '@/framework/utilities/randomPassword';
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
    Conditions: { If: IfConditionalHandler },
    Commons: { RandomPassword: randomPassword, MakeId: makeid },
    UserData: { NormalizeUser: normalizeUser },
    Date: { NormalizeDate },
    Geolocalization: { normalizeIdCart, NormalizeUserAddress },
  },
};
