import { type ReactNode, useState } from 'react';

import { Button, Text } from '@/store/components/common/primitives';
import { mainButton, mainButtonText } from '@/theme/looks';

/** A button that opens what covers the page. */
export const opening = (Notice: (props: { isShown: boolean; close: () => void }) => ReactNode) =>
  function Opening() {
    const [isShown, setIsShown] = useState(false);
    return (
      <>
        <Button style={mainButton} onPress={() => setIsShown(true)}>
          <Text style={mainButtonText}>Abrir</Text>
        </Button>
        <Notice isShown={isShown} close={() => setIsShown(false)} />
      </>
    );
  };
