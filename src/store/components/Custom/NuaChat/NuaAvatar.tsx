import { ActivityIndicator, View, type ViewStyle } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { useFootInset } from '@/store/components/common/Layout/useFootRoom';
import { Button } from '@/store/components/common/primitives';
import { colours } from '@/theme/looks';

import { NotificationNUA } from './NotificationNUA';
import { NuaPicture } from './NuaPicture';

interface NuaAvatarProps {
  /** The name of its sheet. */
  style: string;
  picture: string;
  screenKey?: string;
  hasNewMessage: boolean;
  isOpening: boolean;
  onPress: () => void;
}

/** The places of avatar and badge on screens with a bar of their own at the lower edge, where both stand higher. */
const places: [screen: string, avatar: ViewStyle, badge: ViewStyle][] = [
  ['product-', { bottom: '12%' }, { bottom: 120 }],
  ['my-profile.customer', { bottom: '8%' }, { bottom: 83 }],
];

/** Floats over a screen and opens the conversation. */
export function NuaAvatar({ style, picture, screenKey = '', ...props }: NuaAvatarProps) {
  const { hasNewMessage, isOpening, onPress } = props;
  const sheet = useStyles(style);
  const raised = { marginBottom: useFootInset() };
  const [, avatar, badge] = places.find(([screen]) => screenKey.includes(screen)) ?? [];
  return (
    <>
      <Button
        style={[sheet.container, avatar, raised]}
        accessibilityLabel={hasNewMessage ? 'Hablar con Nua, mensaje nuevo' : 'Hablar con Nua'}
        disabled={isOpening}
        onPress={onPress}
      >
        {isOpening ? (
          <ActivityIndicator color={colours.choice} accessibilityLabel="Abriendo el chat" />
        ) : (
          <NuaPicture src={picture} width={45} height={45} />
        )}
      </Button>
      <View style={[sheet.notificationsContainer, badge, raised]}>
        <NotificationNUA hasNewMessage={hasNewMessage} />
      </View>
    </>
  );
}
