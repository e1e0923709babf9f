import { StyleSheet, View } from 'react-native';

import { logFailure } from '@/framework/requests/logFailure';
import { useRenewedReading } from '@/framework/requests/useRenewedReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { fetchCoupons } from '@/state/promotions/fetchCoupons';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { colours } from '@/theme/looks';

import { ForMembers } from '../Programme/ForMembers';
import { AwaitedPromotions } from './AwaitedPromotions';
import { coupons } from './families';
import { PromotionEmptyScreen } from './PromotionEmptyScreen';
import { Promotions } from './Promotions';

/** The coupons that the chain has given a member. */
export const PromotionsList = () => (
  <ForMembers what="tus promociones">
    <Coupons />
  </ForMembers>
);

function Coupons() {
  const { hooks } = useExtension();
  const read = () => logFailure('Error al cargar cupones:', fetchCoupons(hooks));
  const { reading, answer: promotions, readAgain } = useRenewedReading(read);

  if (promotions?.length) return <Promotions promotions={promotions} family={coupons} />;
  if (reading === 'running') return <AwaitedPromotions />;
  return (
    <View style={styles.screen}>
      {promotions ? (
        <PromotionEmptyScreen />
      ) : (
        <LoadFailure title="No pudimos cargar tus promociones" retry={readAgain} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: colours.ground },
});
