import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { BlockNode, Sheet } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';
import { useIsMember } from '@/state/customer/useIsMember';
import { diferentTexts, type ProgrammeMenuItem } from '@/state/loyalty/diferentTexts';
import { StoreIcons } from '@/store/components/common/Icons/StoreIcons';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { useFootRoom } from '@/store/components/common/Layout/useFootRoom';
import { Button, Image, Text } from '@/store/components/common/primitives';

import { useBack } from '../HeaderCustom/useBack';
import { ProgrammeEvents } from './ProgrammeEvents';
import { RegisterLink } from './RegisterLink';
import { Topics } from './Topics';

interface KnowMoreNode extends BlockNode {
  props?: { menuItems?: ProgrammeMenuItem[]; imageUrl?: string };
}

/** What the loyalty programme is, and what it draws among its members. */
export function KnowMoreQp({ props: { menuItems = [], imageUrl } = {} }: KnowMoreNode) {
  const sheet = useStyles('knowMoreQp');
  const isMember = useIsMember();
  const { top } = useSafeAreaInsets();
  const atFoot = useFootRoom();
  const goBack = useBack({});
  const [selected, setSelected] = useState(0);
  const below = useRef<ScrollView>(null);
  const item = menuItems[selected];

  const select = (index: number) => {
    setSelected(index);
    // The new topic stands at the top, where a customer who has scrolled to the events wouldn't see it.
    below.current?.scrollTo({ y: 0, animated: false });
  };
  return (
    <View style={[sheet.knowMoreContainer, { paddingTop: top }]}>
      <View style={sheet.containerImage}>
        <Image src={imageUrl} resizeMode="cover" style={sheet.knowMoreImage} />
        <Button style={sheet.containerBackIcon} accessibilityLabel="Volver" onPress={goBack}>
          <View style={sheet.backDisc}>
            <StoreIcons props={sheet.storeIcons} />
          </View>
        </Button>
      </View>
      <Topics items={menuItems} selected={selected} select={select} sheet={sheet} />
      <ScrollView
        ref={below}
        style={sheet.containerKnowMoreInfo}
        contentContainerStyle={isMember && atFoot}
        nestedScrollEnabled
      >
        {item && (
          <View style={sheet.containerInfoDescription}>
            <Text style={sheet.infoDescriptionTitle} accessibilityRole="header">
              {item.title}
            </Text>
            {diferentTexts(item)?.map((text, index) => (
              <Text key={`${item.id}-${index}`} style={sheet.infoDescriptionText}>
                {text}
              </Text>
            ))}
          </View>
        )}
        <ProgrammeEvents sheet={sheet} />
        <Reminder sheet={sheet} />
      </ScrollView>
      {!isMember && (
        <FootRoom style={[sheet.containerRegisterButton, { paddingBottom: 12 }]}>
          <RegisterLink style={sheet.registerButton} textStyle={sheet.registerButtonText} />
        </FootRoom>
      )}
    </View>
  );
}

const Reminder = ({ sheet }: { sheet: Sheet }) => (
  <Text style={sheet.textRemaind}>
    Recuerda que si no eres Cliente Puntos Norvanta y{' '}
    <Text style={sheet.boldRemaind}>quieres participar</Text> en los eventos y sorteos debes{' '}
    <Text style={sheet.boldRemaind}>registrarte</Text>.
  </Text>
);
