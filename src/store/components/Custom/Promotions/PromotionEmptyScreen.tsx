import { icons } from '@/store/components/common/Icons/icons';

import { EmptyScreen } from '../Programme/EmptyScreen';

export const PromotionEmptyScreen = ({ share }: { share?: number }) => (
  <EmptyScreen
    Drawing={icons.EmptyRaffleIcon}
    title="No hay promociones vigentes"
    description="¡Pronto tendremos nuevas promociones para ti!"
    share={share}
  />
);
