import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { browserBack } from '@/device/backButton';
import type { BlockNode } from '@/framework/documents';
import { linkTo } from '@/framework/navigation/linkTo';
import { useIsSignedIn } from '@/framework/navigation/useIsSignedIn';
import { useIsScreenClear } from '@/framework/screens/ScreenCover';
import { useStyles } from '@/framework/styles/useStyles';
import { useToastState } from '@/framework/toasts/toastHost';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Text } from '@/store/components/common/primitives';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { colours } from '@/theme/looks';

interface RecommendationModalNode extends BlockNode {
  props?: { title?: string; buttonText?: string; isActiveComponentCms?: boolean };
  styles?: string;
}

/** Invites guests to sign in, each time that they come to its screen. */
export function RecommendationModal({ props, styles: style }: RecommendationModalNode) {
  const isGuest = !useIsSignedIn();
  const isFocused = useIsFocused();
  const isDrawn = useIsDrawn();
  if (!props?.isActiveComponentCms || !isGuest || !isFocused || !isDrawn) return null;
  return <Invitation {...props} style={style} />;
}

/** Whether the screen has had a second to load its first products. Time in which the phone was busy doesn't count. */
function useIsDrawn(): boolean {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    let tenths = 0;
    const timer = setInterval(() => {
      if (++tenths < 10) return;
      clearInterval(timer);
      setDrawn(true);
    }, 100);
    return () => clearInterval(timer);
  }, []);
  return isDrawn;
}

interface InvitationProps {
  title?: string;
  buttonText?: string;
  style?: string;
}

function Invitation({
  title = '¿Quieres recomendaciones a tu medida? ¡Accede ahora!',
  buttonText = 'Iniciar sesión',
  style,
}: InvitationProps) {
  const sheet = useStyles(style);
  const { bottom } = useSafeAreaInsets();
  const isClear = useIsScreenClear();
  // It would take the tap that is meant for a notice.
  const isNoticeAbove = useToastState(({ shown }) => !!shown?.onPress);
  const [isClosed, setClosed] = useState(false);
  const close = () => setClosed(true);

  return (
    <SheetGround
      isOpen={!isClosed && isClear && !isNoticeAbove}
      makesWay
      title={title}
      style={sheet.containerOverlay}
      animationType="slide"
      onClose={close}
      onBack={browserBack(close)}
    >
      <View style={[sheet.containerClose, { paddingBottom: bottom }]}>
        <Button style={sheet.closeButton} accessibilityLabel="Cerrar" onPress={close}>
          <icons.CloseModal width={22} height={22} stroke={colours.quiet} viewBox="0 0 20 20" />
        </Button>
        <View style={sheet.containerContent}>
          <View style={sheet.containerIcon}>
            <icons.FavoriteCart width={30} height={30} />
          </View>
          {/* The title's longest word has no room for larger letters. */}
          <Text style={sheet.title} accessibilityRole="header" maxFontSizeMultiplier={1.6}>
            {title}
          </Text>
          <Button style={sheet.button} onPress={() => linkTo('/auth/signin/vtex-auth')}>
            <Text style={sheet.buttonText}>{buttonText}</Text>
          </Button>
        </View>
      </View>
    </SheetGround>
  );
}
