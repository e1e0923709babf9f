import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { onBackPress } from '@/device/backButton';
import { ScreenCover } from '@/framework/screens/ScreenCover';
import type { PopUpImage, PopUpKind } from '@/state/popUps/types';
import { Button, Image } from '@/store/components/common/primitives';

import { CloseButton } from './CloseButton';
import { kinds } from './kinds';
import { usePopUpSheet } from './usePopUpSheet';

interface PictureCardProps {
  kind: PopUpKind;
  picture?: PopUpImage;
  /** Without it the picture can't be pressed. */
  onPress?: () => void;
  /** Without it only a press on the picture leads on. */
  onClose?: () => void;
  /** Whether a press beside the card closes it too. */
  closesOutside?: boolean;
}

/** A picture that fills a card over the screen. */
export function PictureCard({ kind, picture, onPress, onClose, closesOutside }: PictureCardProps) {
  const styleOf = usePopUpSheet(kind);
  const { title, follow } = kinds[kind];
  useClosingBack(onClose);

  const image = <Image src={picture?.url} resizeMode="stretch" keepsColours />;
  return (
    <ScreenCover>
      <View style={styles.ground} role="dialog" aria-label={title}>
        <View style={styleOf('containerModal')}>
          {closesOutside && (
            <Pressable
              style={StyleSheet.absoluteFill}
              accessible={false}
              tabIndex={-1}
              onPress={onClose}
            />
          )}
          <View style={styles.card}>
            {onPress ? (
              <Button
                style={styles.picture}
                accessibilityLabel={onPress === onClose ? 'Cerrar' : follow}
                onPress={onPress}
              >
                {image}
              </Button>
            ) : (
              image
            )}
            {onClose && (
              <CloseButton kind={kind} style={styleOf('btnCloseModal')} onPress={onClose} />
            )}
          </View>
        </View>
      </View>
    </ScreenCover>
  );
}

/** The way back closes what lies over the screen first, as long as no other screen lies over both. */
function useClosingBack(onClose?: () => void) {
  const isNext = useIsFocused() && !!onClose;
  const close = useEffectEvent(() => onClose?.());
  useEffect(() => (isNext ? onBackPress(() => close()) : undefined), [isNext]);
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: 'rgba(0,0,0,0.5)' },
  card: { width: '90%', height: '70%', backgroundColor: '#fff' },
  picture: { flex: 1 },
});
