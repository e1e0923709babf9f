/*
 * Shows the loyalty programme with made-up members, movements, events and promotions, chosen for
 * long names, large figures and missing values. Pieces that differ only in their data come from
 * small factories that run when the module loads and return a component. Other pieces are
 * components written in place, or plain objects with a componentName and the data that goes with
 * it.
 */
import { useStyles } from '@/framework/styles/useStyles';
import type { LoyaltyEvent } from '@/state/loyalty/LoyaltyEvent';
import type { AuthenticationUser } from '@/state/machines/authentication/definition';
import { EmptyPointsIcon } from '@/store/components/common/Icons/pictures/emptyPlaces';
import { Invitation } from '@/store/components/Custom/MemberCard/Invitation';
import { MemberCard } from '@/store/components/Custom/MemberCard/MemberCard';
import { PointsCQP } from '@/store/components/Custom/Points/PointsCQP';
import { TransactionInfoCard } from '@/store/components/Custom/Points/TransactionInfoCard';
import { EmptyScreen } from '@/store/components/Custom/Programme/EmptyScreen';
import { EventsRender } from '@/store/components/Custom/Programme/EventsRender';
import { coupons, employeePromotions } from '@/store/components/Custom/Promotions/families';
import { PromotionCard } from '@/store/components/Custom/Promotions/PromotionCard';

import type { Section } from '../Section';

/**
 * Returns a component instead of an element because useStyles is a hook: it has to run while Card
 * renders, and cardOf itself is called as the module loads.
 */
const cardOf = (user: AuthenticationUser) =>
  function Card() {
    return <MemberCard sheet={useStyles('modal-QR')} user={user} onClose={() => {}} />;
  };

/**
 * An empty list has two meanings, told apart by loading: with true the events are still on their
 * way, and with the default false there are none. The terms are held closed, since their setter
 * does nothing.
 */
const eventsOf = (events: LoyaltyEvent[], loading = false) =>
  function Events() {
    const styles = useStyles('knowMoreQp');
    const terms = { openTermsAndCond: false, setOpenTermsAndCond: () => {} };
    return <EventsRender {...{ styles, events, loading }} {...terms} />;
  };
const movement = {
  transactionDate: '24/12/2026',
  transactionNumber: '1400000500034-01',
  transactionPlace: 'Norvanta Centro Comercial Santafé de Antioquia',
  transactionType: 'Acumulación',
  transactionAmount: '$\u00a0123.456.789',
  pointsAccumulated: '+1234567',
};
/**
 * Shared by the coupon and the employee promotion. The second one spreads it into a new object
 * with an empty fecha_fin, so this one must keep its date for the coupon.
 */
const promotion = {
  id: 1,
  titulo: 'Lleva 3 y paga 2 en pañales, toallitas, cremas y todo lo que necesita un recién nacido',
  descripcion: 'Máximo 6 unidades por compra',
  tipo_canal: 'Tienda física  |  App y Web',
  fecha_fin: 'Válido hasta el 28 de septiembre de 2026',
  canales: ['Tienda física', 'App y Web'],
  productos: [],
};

export const loyalty: Section = {
  title: 'Puntos Norvanta',
  pieces: {
    'Tarjeta de un miembro': cardOf({
      firstName: 'María Fernanda de los Ángeles',
      lastName: 'Rodríguez Villamizar',
      document: '1023456789',
    }),
    'Tarjeta de quien no ha dicho su documento': cardOf({ firstName: 'Ana', document: 'document' }),
    'Invitación para los demás': function Invited() {
      // Written as a named function so that the hook is called from a component.
      return <Invitation sheet={useStyles('modal-QR')} onClose={() => {}} />;
    },
    'Saldo de siete cifras': () => (
      <PointsCQP allPoints={{ points: 1234567, expiringPoints: 9876543 }} />
    ),
    'Sin puntos': () => (
      <EmptyScreen
        Drawing={EmptyPointsIcon}
        title="¡Aún no tienes puntos!"
        description="Compra y acumula puntos para poder redimirlos."
        share={0.4}
      />
    ),
    'Puntos de una compra': () => <TransactionInfoCard transactionInfo={movement} />,
    'Puntos vencidos': () => (
      <TransactionInfoCard
        transactionInfo={{
          transactionDate: '1/12/2026',
          transactionNumber: 'V202612',
          transactionPlace: '',
          transactionType: 'Vencimiento',
          pointsRedeemed: '273',
        }}
      />
    ),
    'Eventos que llegan': eventsOf([], true),
    'Sin eventos': eventsOf([]),
    'Un evento sin imagen': eventsOf([
      { idEventoRedencion: 1, nombre: 'Televisores y neveras para estrenar en tu casa nueva' },
    ]),
    'Boletas de un sorteo por puntos': {
      componentName: 'raffle-options',
      redemption: [
        { puntos_por_boleta: 500, max_boletas: 1 },
        { puntos_por_boleta: 1234567, max_boletas: 2500 },
      ],
    },
    'El botón para adquirirlas': { componentName: 'acquire-tickets-button' },
    'Cupón sin foto': () => <PromotionCard promotion={promotion} family={coupons} />,
    'Promoción sin fin para empleados': () => (
      <PromotionCard promotion={{ ...promotion, fecha_fin: '' }} family={employeePromotions} />
    ),
  },
};
