import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';

/**
 * The value as it was when the screen was last seen: what lies below other screens needn't follow. Whoever enters the
 * other store for a product leaves the screen in the same moment.
 */
export function useWhileSeen<Value>(value: Value): Value {
  const navigation = useNavigation();
  const [seen, setSeen] = useState(value);
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => navigation.isFocused() && setSeen(value));
      return () => clearTimeout(timer);
    }, [value, navigation]),
  );
  return seen;
}
