import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ModalDirectionChanged } from './ModalDirectionChanged';
import { ModalNoCoverage } from './ModalNoCoverage';
import type { DirectionChanged } from './types';

/** What the address book says over all else: that the address has changed, or that nobody delivers there. */
export function useNotices() {
  const navigation = useNavigation();
  // Undefined until there is something to confirm. After that it stays set, so that the form beneath doesn't come back.
  const [visible, setShowModalAddress] = useState<DirectionChanged>();
  const [showModalCoverage, setShowModalCoverage] = useState(false);

  /** Shows a notice only while this screen is in front: on another one nobody would know what it is about. */
  const whileFocused =
    <Value,>(show: (value: Value) => void) =>
    (value: Value) => {
      if (navigation.isFocused()) show(value);
    };

  return {
    setShowModalAddress: whileFocused(setShowModalAddress),
    setShowModalCoverage: whileFocused(setShowModalCoverage),
    hasNotice: !!visible || showModalCoverage,
    closeNotice() {
      if (visible) setShowModalAddress({ show: false });
      setShowModalCoverage(false);
    },
    forgetNotices() {
      setShowModalAddress(undefined);
      setShowModalCoverage(false);
    },
    notices: (
      <>
        <ModalNoCoverage
          showModalCoverage={showModalCoverage}
          setShowModalCoverage={setShowModalCoverage}
        />
        <ModalDirectionChanged
          visible={visible ?? { show: false }}
          setShowModal={setShowModalAddress}
        />
      </>
    ),
  };
}
