import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { onBackPress } from '@/device/backButton';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { titledLink } from '@/framework/links/listLink';
import type { MegaMenuEntry } from '@/state/machines/cmsManager/types';
import { useIsExpress } from '@/state/store/useIsExpress';
import { useOpenStore } from '@/state/storeSwitch/useOpenStore';
import { useOpenBanner } from '@/store/components/common/Banners/useOpenBanner';

import { logEntryPressed, logLevelShown, logMenuOpened } from './menuEvents';
import { listOf, type MenuPage, nextPage, topPage } from './menuPages';

/** The levels that are open, the departments first. Each time that the screen comes to the front it begins anew. */
export function useMegaMenu() {
  const openList = useOpenBanner(titledLink);
  const isExpress = useIsExpress();
  // Its last level sells too.
  useOpenStore();
  const menu = useCmsConfigStore(
    ({ context }) => context?.[isExpress ? 'megaMenuVrumo' : 'megaMenu'],
  );
  /** Those below the departments; nothing until the screen has been seen. */
  const [opened, setOpened] = useState<MenuPage[]>();
  const back = useCallback(() => setOpened((pages) => pages?.slice(0, -1)), []);

  useFocusEffect(
    useCallback(() => {
      setOpened([]);
      logMenuOpened();
    }, []),
  );
  const isBelowTop = !!opened?.length;
  useFocusEffect(
    useCallback(() => (isBelowTop ? onBackPress(back) : undefined), [isBelowTop, back]),
  );

  const pages = opened && [topPage(menu), ...opened];
  const page = pages?.at(-1);
  const section = page?.section;
  useEffect(() => {
    if (section) logLevelShown(section);
  }, [section]);

  function open(entry: MegaMenuEntry) {
    logEntryPressed(entry);
    const { levelType, path, name } = entry;
    if (levelType === 'directaccess' && path?.trim()) {
      openList(path, name);
      return;
    }
    const next = page && nextPage(page, entry);
    if (next?.values.length) setOpened([...(opened ?? []), next]);
    else openList(listOf(entry), name);
  }
  return { pages, isExpress, open, back };
}
