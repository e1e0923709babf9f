import { EmptyChatIcon } from '@/store/components/common/Icons/pictures/emptyPlaces';
import { ScreenNote } from '@/store/components/common/Notice/ScreenNote';
import { Button, Text } from '@/store/components/common/primitives';
import { mainButton, mainButtonText } from '@/theme/looks';

/** In the place of a chat without an address, or with one that isn't the courier's. */
export const NoChat = ({ goBack }: { goBack: () => void }) => (
  <ScreenNote
    Drawing={EmptyChatIcon}
    title="El chat todavía no está disponible"
    text="Vuelve a tu pedido e inténtalo en un momento."
  >
    <Button style={mainButton} onPress={goBack}>
      <Text style={mainButtonText}>Volver</Text>
    </Button>
  </ScreenNote>
);
