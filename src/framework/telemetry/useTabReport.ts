import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { logMarketingEvent } from './logMarketingEvent';

/** Reports whenever the screen of a tab comes to the front. */
export function useTabReport(tab: 'mylists' | 'myorders'): void {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    logMarketingEvent(
      `af_tab_${tab}_click_v3`,
      {},
      {
        sent: `Evento de CLICK ${tab} registrado:`,
        failed: `Error registrando evento de CLICK ${tab}:`,
      },
    );
  }, [isFocused, tab]);
}
