import { View } from 'react-native';

import { Bell } from '@/store/components/common/Icons/Bell';

/** The bell beside a search bar. It can't be pressed. */
export const NotificationHeader = () => (
  <View aria-hidden>
    <Bell />
  </View>
);
