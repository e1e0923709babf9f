import { StyleSheet, View } from 'react-native';

import { logFailure } from '@/framework/requests/logFailure';
import { useRenewedReading } from '@/framework/requests/useRenewedReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import type { AuthenticationUser } from '@/state/machines/authentication/definition';
import {
  readEmployeeBanner,
  readEmployeeCode,
  readEmployeePromotions,
} from '@/state/promotions/employeePromotions';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { RetryNote } from '@/store/components/common/Failure/RetryNote';
import { grey, GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Image } from '@/store/components/common/primitives';
import { corners } from '@/theme/looks';

import { AwaitedPromotions } from './AwaitedPromotions';
import { employeePromotions } from './families';
import { ForEmployees } from './ForEmployees';
import { PromotionCode } from './PromotionCode';
import { PromotionEmptyScreen } from './PromotionEmptyScreen';
import { Promotions } from './Promotions';

/** What employees get cheaper, and the code that proves them to be some. */
export const PromotionsListUs = () => (
  <ForEmployees>
    {/* Mounted anew for another document, which has another code. */}
    {(user) => <OwnPromotions key={`${user.document} ${user.employeeCode}`} user={user} />}
  </ForEmployees>
);

function OwnPromotions({ user }: { user: AuthenticationUser }) {
  const { hooks } = useExtension();
  const list = useRenewedReading(() =>
    logFailure('Error al obtener las promociones', readEmployeePromotions(hooks)),
  );
  const banner = useRenewedReading(() =>
    logFailure('Error al obtener la imagen de Norvanta', readEmployeeBanner(hooks)),
  );
  const code = useRenewedReading(() =>
    logFailure('Error retrieving employee code', readEmployeeCode(hooks, user)),
  );
  const retry = () => {
    for (const each of [list, banner, code]) if (each.reading === 'failed') each.readAgain();
  };

  if (!list.answer && list.reading === 'running') return <AwaitedPromotions />;
  /** Whether the customer has a code, or may still get one, whose place is kept. */
  const hasCode = code.answer ? true : code.reading === 'running';
  return (
    <Promotions
      promotions={list.answer ?? []}
      family={employeePromotions}
      top={
        <>
          {hasCode && banner.reading !== 'failed' && (
            <Image src={banner.answer} height={340} resizeMode="cover" keepsColours />
          )}
          <View style={styles.code}>
            {code.answer ? (
              <PromotionCode code={code.answer} />
            ) : (
              hasCode && (
                <GreyShapes>
                  <View style={styles.awaited} />
                </GreyShapes>
              )
            )}
            {list.answer && code.reading === 'failed' && (
              <RetryNote text="No pudimos cargar tu código." retry={code.readAgain} />
            )}
          </View>
        </>
      }
      instead={
        list.answer ? (
          !hasCode && <PromotionEmptyScreen share={banner.answer ? 0.2 : 0.8} />
        ) : (
          <LoadFailure title="No pudimos cargar tus promociones" retry={retry} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  code: { padding: 16 },
  awaited: { ...grey, height: 250, borderRadius: corners.card },
});
