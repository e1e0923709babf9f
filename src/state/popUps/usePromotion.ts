import { useEffect, useState } from 'react';

import { minutesToWait, noteClosing } from './cooldown';
import { endPromotion } from './flags';

/** Whether a promotion that has its turn may show, or was closed too recently; and how to close it. */
export function usePromotion(cooldownMinutes = 10, name?: string) {
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    let isOvertaken = false;
    minutesToWait(cooldownMinutes, name).then((minutes) => {
      if (isOvertaken) return;
      setShown(minutes === 0);
      if (minutes === 0) return;
      console.log(`Modal oculto. Faltan ${minutes} minutos.`);
      endPromotion();
    });
    return () => {
      isOvertaken = true;
    };
  }, [cooldownMinutes, name]);

  return {
    isShown,
    close() {
      if (cooldownMinutes > 0) noteClosing(name);
      endPromotion();
    },
  };
}
