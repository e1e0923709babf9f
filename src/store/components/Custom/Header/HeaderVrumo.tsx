import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LateTaps } from '@/device/modal/LateTaps';
import { useCommons } from '@/framework/commerce/useCommons';
import type { Sheet } from '@/framework/documents';
import { watchForLeaving } from '@/framework/navigation/watchForLeaving';
import { useHasBeenSeen } from '@/framework/screens/FirstSight';
import { useStatusStrip } from '@/framework/screens/statusStrip';
import { storageHelper } from '@/framework/storage/storageHelper';
import { expressHome } from '@/state/store/activeSalesChannel';
import { useIsExpress } from '@/state/store/useIsExpress';

import { useStoreSwitch } from '../StoreSwitch/useStoreSwitch';
import { NorvantaButton, VrumoButton } from './StoreButton';
import { StoreTips, type TipContent } from './StoreTips';

export interface HeaderVrumoProps extends TipContent {
  headerText?: string;
  /** Whether tips explain the two stores when the app is new. */
  OnBoardingActive?: boolean;
  /** The header's sheet. */
  style: Sheet;
}

/** The way between the two stores, which also tells in which one the customer is. */
export function HeaderVrumo({ headerText, OnBoardingActive, style, ...tips }: HeaderVrumoProps) {
  const isExpress = useIsExpress();
  const { Navigation } = useCommons();
  const { enterStore, cover } = useStoreSwitch();
  const isFirstLaunch = useFirstLaunch();
  const norvanta = useRef<View>(null);
  const vrumo = useRef<View>(null);

  /** Opens the home of a store, unless the customer has gone to another screen since the press. */
  function open(home: string) {
    const hasLeft = watchForLeaving();
    return () => void (hasLeft() || Navigation.linkTo(home, { replace: true }));
  }

  const ground = isExpress ? style.headerConatinerVrumo : style.headerConatinerVrumoColor;
  useStatusStrip(ground?.backgroundColor);
  return (
    <>
      <View
        role="tablist"
        style={[
          style.headerContainerVrumoGral,
          styles.bar,
          { backgroundColor: ground?.backgroundColor },
        ]}
      >
        <NorvantaButton
          ref={norvanta}
          sheet={style}
          onPress={() => enterStore(false, open('/home'))}
        />
        <VrumoButton
          ref={vrumo}
          sheet={style}
          headerText={headerText}
          onPress={() => enterStore(true, open(expressHome))}
        />
        {/* Other screens have their way back in this place: a second tap on it would change stores. */}
        <LateTaps followsTap />
      </View>
      {cover}
      {isFirstLaunch && OnBoardingActive && (
        <StoreTips {...tips} anchors={{ norvanta, vrumo }} headerText={headerText} sheet={style} />
      )}
    </>
  );
}

/** Whether the bar is there for the first time since the app was installed. What can't be read counts as a no. */
function useFirstLaunch(): boolean {
  const [isFirst, setIsFirst] = useState(false);
  const hasBeenSeen = useHasBeenSeen();
  useEffect(() => {
    if (!hasBeenSeen) return;
    storageHelper.getData(launchedKey).then((hasLaunched) => {
      if (hasLaunched) return;
      storageHelper.storeData(launchedKey, 'true');
      setIsFirst(true);
    });
  }, [hasBeenSeen]);
  return isFirst;
}

const launchedKey = 'HAS_LAUNCHED';

export const switcherHeight = 55;

const styles = StyleSheet.create({
  // Without a margin, so that the bar's colour reaches up to the edge.
  bar: { height: switcherHeight, marginTop: 0, paddingTop: 5 },
});
