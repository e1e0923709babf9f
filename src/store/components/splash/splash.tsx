import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useCommons } from '@/framework/commerce/useCommons';
import { LoadingWithLogo } from '@/store/components/common/LoadingWithLogo/LoadingWithLogo';

/** The first screen of each start, which leads on to the home. */
function Splash() {
  const { Navigation } = useCommons();
  useFocusEffect(useCallback(() => Navigation.linkTo('/home'), [Navigation]));
  return <LoadingWithLogo />;
}

export { Splash as splash };
