import { EmptyScreen } from '../Programme/EmptyScreen';

export const PromotionEmptyScreen = ({ share }: { share?: number }) => (
  <EmptyScreen
    title="No hay promociones vigentes"
    description="¡Pronto tendremos nuevas promociones para ti!"
    share={share}
  />
);
