/*
 * Shows a guest an optional banner and, below it, a short choice of the legal texts. The banner's
 * content comes from the document's props under longer names, which are matched here to those of
 * BannerGuest.
 */
import { ScrollView, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { Text } from '@/store/components/common/primitives';

import { BannerGuest } from './BannerGuest';
import { CardProfile } from './CardProfile';
import { legalPages } from './legalPages';

export interface GuestMenuProps {
  showBannerGuest?: boolean;
  uriImageBannerGuest?: string;
  titleBannerGuest?: string;
  descriptionBannerGuest?: string;
  descriptionBannerGuestBold?: string;
}

/**
 * These paths only select. The order and the titles come from `legalPages`, and a path that isn't
 * found there adds no row, so a link renamed there has to be renamed here too.
 */
const guestPages = ['/data_privacy', '/aviso_privacy', '/tyc_generales'];

/** The account of who hasn't signed in. */
export function GuestMenu({ props, styles }: { props: GuestMenuProps; styles: Sheet }) {
  // The rows take the banner's sheet, also when the banner itself is switched off; the heading and
  // the containers keep the sheet of the account.
  const rowStyles = useStyles('banner-Guest');
  return (
    <ScrollView style={styles.containerGlobalUnauthenticated} showsVerticalScrollIndicator={false}>
      {props.showBannerGuest && (
        <BannerGuest
          imageURL={props.uriImageBannerGuest}
          bannerTitle={props.titleBannerGuest}
          bannerDescription={props.descriptionBannerGuest}
          bannerDescriptionBold={props.descriptionBannerGuestBold}
        />
      )}
      <View style={styles.legalInfoContainer}>
        <Text style={styles.legalInfoTitle} accessibilityRole="header">
          Información legal
        </Text>
        {legalPages
          .filter(({ link }) => guestPages.includes(link))
          .map(({ title, link }) => (
            <CardProfile key={link} title={title} link={link} styles={rowStyles} />
          ))}
      </View>
    </ScrollView>
  );
}
