import { type ReactNode, useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { prefersLessMotion, useNativeDriver } from '@/device/motion';
import { windowSize } from '@/device/window';
import { SheetGround } from '@/store/components/common/Sheet/SheetGround';
import { colours, shadow } from '@/theme/looks';

interface PLPActionSheetProps {
  /** What a screen reader calls it; the content shows its own title. */
  title: string;
  displayActionSheet: boolean;
  /** Called with false. */
  closeActionSheet: (isShown: boolean) => void;
  actionSheetContent: ReactNode;
}

/** Slides up from the lower edge, where a thumb reaches it, and is as high as what it holds. */
export function PLPActionSheet(props: PLPActionSheetProps) {
  const { title, displayActionSheet: isShown, closeActionSheet, actionSheetContent } = props;
  const { bottom } = useSafeAreaInsets();
  const [rise] = useState(() => new Animated.Value(0));
  const { height } = windowSize();

  useEffect(() => {
    rise.setValue(prefersLessMotion() ? 1 : 0);
    if (!isShown) return;
    const up = Animated.timing(rise, { toValue: 1, duration: 500, useNativeDriver });
    up.start();
    return () => up.stop();
  }, [isShown, rise]);

  const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <SheetGround
      title={title}
      isOpen={isShown}
      animationType="none"
      onClose={() => closeActionSheet(false)}
    >
      <Animated.View
        style={[styles.sheet, { maxHeight: height * 0.85, transform: [{ translateY }] }]}
        renderToHardwareTextureAndroid
      >
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom: 16 + bottom }]}
        >
          {actionSheetContent}
        </ScrollView>
      </Animated.View>
    </SheetGround>
  );
}

const styles = StyleSheet.create({
  sheet: {
    minHeight: 170,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colours.ground,
    boxShadow: shadow,
    overflow: 'hidden',
  },
  content: { padding: 16 },
});
