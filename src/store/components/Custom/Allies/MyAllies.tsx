import { View } from 'react-native';

import { settings } from '@/device/settings';
import { logFailure } from '@/framework/requests/logFailure';
import { useRenewedReading } from '@/framework/requests/useRenewedReading';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { useStyles } from '@/framework/styles/useStyles';
import { type Ally, readAllies } from '@/state/loyalty/readAllies';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { icons } from '@/store/components/common/Icons/icons';
import { EmptyPointsIcon } from '@/store/components/common/Icons/pictures/emptyPlaces';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { useFootRoom } from '@/store/components/common/Layout/useFootRoom';
import { List } from '@/store/components/common/List/List';
import { GreyShapes } from '@/store/components/common/Loading/GreyShapes';
import { Image, Link, Text } from '@/store/components/common/primitives';
import { ImageOr } from '@/store/components/common/primitives/ImageOr';

import { AvailablePoints } from '../Programme/AvailablePoints';
import { EmptyScreen } from '../Programme/EmptyScreen';
import { ForMembers } from '../Programme/ForMembers';

/** The partners with whom members can pay with their points, too. */
export const MyAllies = () => (
  <ForMembers what="a nuestros aliados">
    <Allies />
  </ForMembers>
);

function Allies() {
  const { hooks } = useExtension();
  const events = useStyles('qp-events-styles');
  const read = () => logFailure('error retrieving allies', readAllies(hooks));
  const { reading, answer: allies = [], readAgain } = useRenewedReading(read);
  const atFoot = useFootRoom();

  return (
    <View style={events.mainContainer}>
      <AvailablePoints />
      {reading === 'running' ? (
        <AwaitedAllies />
      ) : reading === 'failed' ? (
        <LoadFailure title="No pudimos cargar los aliados" retry={readAgain} />
      ) : (
        <List
          data={allies}
          keyExtractor={({ id }, place) => `${id} ${place}`}
          estimatedItemSize={500}
          renderItem={({ item }) => <AllyCard ally={item} />}
          ListEmptyComponent={
            <EmptyScreen
              Drawing={EmptyPointsIcon}
              title="Aún no hay aliados"
              description="Pronto podrás usar tus puntos en más lugares."
            />
          }
          contentContainerStyle={atFoot}
          showsVerticalScrollIndicator={false}
        />
      )}
    </View>
  );
}

const partnerLogo = `${settings.NORVANTA_IMAGE_HOST}/arquivos/terpel.svg`;

function AllyCard({ ally: { image, title, description } }: { ally: Ally }) {
  const sheet = useStyles('my-allies');
  const events = useStyles('qp-events-styles');
  return (
    <View style={events.cardContainer}>
      <View style={events.cardStyles}>
        <ImageOr src={image} resizeMode="cover" style={sheet.imageStyles}>
          <icons.MyBenefitsQP width={40} height={40} />
        </ImageOr>
        <Image src={partnerLogo} width={200} height={200} style={sheet.logo} />
        {!!title && (
          <Text style={events.eventTitle} accessibilityRole="header">
            {title}
          </Text>
        )}
        <DividerLine style="qp-events-styles" />
        <View style={sheet.myAlliesDescriptionContainer}>
          <Text style={sheet.descriptionMyAllies}>{description}</Text>
        </View>
        <Link
          href="/redeem-webview"
          accessibilityLabel={title ? `Canjear: ${title}` : 'Canjear'}
          style={{ container: sheet.containerButton }}
        >
          <Text style={sheet.buttonText}>Canjear</Text>
        </Link>
      </View>
    </View>
  );
}

function AwaitedAllies() {
  const sheet = useStyles('my-allies');
  const events = useStyles('qp-events-styles');
  return (
    <GreyShapes style={sheet.containerLoading}>
      <View style={events.cardContainer}>
        <View style={sheet.awaitedCard} />
      </View>
      <View style={events.cardContainer}>
        <View style={sheet.awaitedCard} />
      </View>
    </GreyShapes>
  );
}
