/*
 * Draws a banner whose picture, label and benefits come from the content configuration. A press on
 * its label folds out the benefits, with a link to learn more and one to register below them.
 * Whether it is open is known to this component alone, so it starts closed whenever it is mounted
 * anew.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';
import { useStyles } from '@/framework/styles/useStyles';
import { ArrowDownCategory } from '@/store/components/common/Icons/ArrowDownCategory';
import { Button, Image, Link, Text } from '@/store/components/common/primitives';

/** Invites a customer without the loyalty card to join. The content team says how, and whether at all. */
export function BannerNoAmbrelClient() {
  const sheet = useStyles('banner-NoAmbrelclient');
  // A configuration without a context gives undefined here, which the check below treats like a
  // banner that is switched off.
  const banner = useCmsConfigStore(({ context }) => context?.bannerNoCQP);
  const [isOpen, setIsOpen] = useState(false);
  // Stands below the hooks, because React needs the same hooks in the same order at each draw,
  // also once the configuration arrives and the banner appears.
  if (!banner?.showBanner) return null;

  // The benefits have their own text as key, so no two of them may be alike. Without a list there
  // are no bullets, but the two links still show.
  return (
    <View style={sheet.container}>
      <Image
        src={banner.imageBanner}
        resizeMode="cover"
        style={[StyleSheet.absoluteFill, sheet.backgroundImage]}
      />
      <Button
        style={sheet.registerContainer}
        activeOpacity={1}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text style={sheet.registerText}>{banner.dropdownBanner ?? 'Registrate aquí'}</Text>
        <View style={isOpen && styles.up}>
          <ArrowDownCategory
            width={20}
            height={20}
            viewBox="0 0 24 24"
            color="#fff"
            stroke="#fff"
          />
        </View>
      </Button>
      {isOpen && (
        <View style={sheet.benefitsContainer}>
          {(banner.benefitsBanner ?? []).map((benefit) => (
            <View key={benefit} style={sheet.itemsContainer}>
              <View style={sheet.bulletItem}>
                <Text style={sheet.bullet}>•</Text>
              </View>
              <Text style={sheet.textBenefit}>{benefit}</Text>
            </View>
          ))}
          <View style={sheet.containerButtons}>
            <Link href="/know-more-qp" style={{ container: sheet.firstButton }}>
              <Text style={sheet.firstText}>Saber más</Text>
            </Link>
            <Link href="/my-account/customer" style={{ container: sheet.secondButton }}>
              <Text style={sheet.secondText}>Registrarme</Text>
            </Link>
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * Turns the down arrow by half a circle, so that one icon serves for both the closed and the open
 * banner.
 */
const styles = StyleSheet.create({ up: { transform: [{ rotate: '180deg' }] } });
