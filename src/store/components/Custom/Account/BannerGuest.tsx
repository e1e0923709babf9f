/*
 * Draws a picture above a title, a description and two links, one to sign in and one to register.
 * The picture and the texts come from the caller, while the labels and paths of the links are
 * fixed here. It keeps no state: the width of the window alone chooses between the normal and the
 * small looks.
 */
import { useWindowDimensions, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import { Image, Link, Text } from '@/store/components/common/primitives';

/**
 * Each field may be missing. The title and the description keep their places then, with no words
 * in them.
 */
interface BannerGuestProps {
  imageURL?: string;
  bannerTitle?: string;
  bannerDescription?: string;
  /** The end of the description, in bold. */
  bannerDescriptionBold?: string;
}

/** Invites a guest to sign in or to register. */
export function BannerGuest({ imageURL, bannerTitle, ...texts }: BannerGuestProps) {
  // GuestMenu styles its rows of legal texts with this same sheet, so a change to the sheet can
  // reach both.
  const sheet = useStyles('banner-Guest');
  // The limit itself counts as wide: at 379 the small styles are laid over the normal ones, at 380
  // they aren't. The hook draws the banner anew when the window changes size.
  const isNarrow = useWindowDimensions().width < 380;
  return (
    <View style={sheet.container}>
      <Image
        src={imageURL}
        resizeMode="cover"
        height={undefined}
        style={[sheet.backgroundImageGuest, { borderTopLeftRadius: 14, borderTopRightRadius: 14 }]}
      />
      <View style={[sheet.contentContainerGuest, isNarrow && sheet.contentContainerGuestSmall]}>
        <View style={sheet.titleContainerBannerGuest}>
          <Text style={sheet.titleBannerGuest} accessibilityRole="header">
            {bannerTitle}
          </Text>
        </View>
        <View style={sheet.descriptionBannerGuestContainer}>
          <Text style={sheet.descriptionBannerGuest}>
            {texts.bannerDescription}{' '}
            <Text style={sheet.descriptionBannerBoldText}>{texts.bannerDescriptionBold}</Text>{' '}
          </Text>
        </View>
        <View style={sheet.containerButtonsGuest}>
          <Link
            href="/auth/signin/vtex-auth"
            style={{
              container: [sheet.firstButtonGuest, isNarrow && sheet.firstButtonGuestSmall],
            }}
          >
            <Text style={sheet.firstTextGuest}>Iniciar sesión</Text>
          </Link>
          <Link
            href="/auth/signup/vtex-auth/step-first"
            style={{
              container: [sheet.secondButtonGuest, isNarrow && sheet.secondButtonGuestSmall],
            }}
          >
            <Text style={sheet.secondTextGuest}>Registrarme</Text>
          </Link>
        </View>
      </View>
    </View>
  );
}
