import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { pageOfPdf } from '@/device/pdf';
import { openAddress } from '@/framework/links/openAddress';
import { useStyles } from '@/framework/styles/useStyles';
import { refuse } from '@/framework/toasts/topToasts';
import { truncate } from '@/framework/utilities/truncate';
import { pdfAddress } from '@/state/loyalty/pdfAddress';
import { useFootRoom } from '@/store/components/common/Layout/useFootRoom';
import { Button, Text } from '@/store/components/common/primitives';

import { HeaderCustom } from '../HeaderCustom/HeaderCustom';
import { PrizePicture } from './PrizePicture';
import { WinnersPDFModal, type WinnersPDFModalProps } from './WinnersPDFModal';

interface WinnersPageProps extends Pick<WinnersPDFModalProps, 'iosTop'> {
  title?: string;
  subTitle?: string;
  image?: string;
  tickets?: number;
  pdf?: string;
  rules: { title: string; text?: string };
}

/** Says what came of a raffle or an event, and leads to the list of its winners. */
export function WinnersPage({ title = '', subTitle, image, tickets, ...more }: WinnersPageProps) {
  const { rules, iosTop } = more;
  const sheet = useStyles('winners-landing');
  const atFoot = useFootRoom();
  const [isPdfShown, setIsPdfShown] = useState(false);
  const pdf = pdfAddress(more.pdf);
  const page = pdf && pageOfPdf(pdf);

  function openPdf(address: string) {
    if (page) setIsPdfShown(true);
    else openAddress(address).catch(() => refuse('No pudimos abrir la lista de ganadores'));
  }
  return (
    <View style={sheet.mainContainer}>
      <HeaderCustom
        props={{
          style: 'header-plp',
          headerTitle: truncate(title, 20),
          subTitle,
          iconNameLeft: 'BackIcon',
          iconLeftLogicGoBack: true,
        }}
      />
      <ScrollView style={sheet.scrollStyles} contentContainerStyle={atFoot}>
        <View style={sheet.imageContainer}>
          <PrizePicture src={image} style={sheet.imageStyles} />
        </View>
        <View style={sheet.contentContainer}>
          {tickets !== undefined && (
            <View style={sheet.ticketsTextContainer}>
              <Text style={sheet.ticketsTextStyles}>Participaste {tickets} boletas</Text>
            </View>
          )}
          {pdf ? (
            <Button style={sheet.openModalButton} onPress={() => openPdf(pdf)}>
              <Text style={[sheet.ticketsTextStyles, { color: '#FFF' }]}>Ver PDF</Text>
            </Button>
          ) : (
            <Text style={[sheet.rulesDynamicTextStyles, { textAlign: 'center' }]}>
              La lista de ganadores no está disponible por ahora.
            </Text>
          )}
          <Text style={sheet.rulesTextStyles} accessibilityRole="header">
            {rules.title}
          </Text>
          <Text style={sheet.rulesDynamicTextStyles}>{rules.text}</Text>
        </View>
      </ScrollView>
      {page && (
        <WinnersPDFModal
          showModal={isPdfShown}
          setShowModal={setIsPdfShown}
          urlPDF={page}
          iosTop={iosTop}
        />
      )}
    </View>
  );
}
