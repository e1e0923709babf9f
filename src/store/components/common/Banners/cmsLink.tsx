import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode } from '@/framework/documents';
import { listLink } from '@/framework/links/listLink';
import { openAddress } from '@/framework/links/openAddress';
import { useStyles } from '@/framework/styles/useStyles';
import { validateActive } from '@/state/store/validateActive';

import { InView } from '../InView/InView';
import { Image, Text } from '../primitives';
import { clickOn, logBannerEvent } from './logBannerEvent';

interface CmsLinkNode extends BlockNode {
  props?: {
    text?: string;
    /** "external" opens a page outside the app. */
    variantUrl?: string;
    redirectionUrl?: string;
    imageUrl?: string;
    height?: number;
    /** Title of the collection that the banner opens. */
    name?: string;
    analyticsTag?: string;
    style?: string;
  };
}

/** A picture over the whole width that opens a list or an outside page. Without its picture it goes. */
function CmsLink({ props = {} }: CmsLinkNode) {
  const { text, variantUrl, imageUrl = '', name, analyticsTag } = props;
  // A document may hold null or a number here, and a press that fails ends the app of a phone.
  const redirectionUrl = String(props.redirectionUrl ?? '');
  const sheet = useStyles(props.style);
  const { StateMachine, Navigation } = useCommons();
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return null;

  const open = () => {
    if (variantUrl === 'external') {
      openAddress(redirectionUrl).catch((error) => console.warn('Error al abrir la URL: ', error));
    } else {
      const isExpress = validateActive(StateMachine.getData('settingsStore')?.context.settings);
      Navigation.linkTo(listLink(redirectionUrl, name, isExpress));
    }
    logBannerEvent(
      analyticsTag,
      'click',
      { ...clickOn(redirectionUrl), af_image_url: imageUrl },
      { failed: 'Error registrando evento de CLICK BANNER:' },
    );
  };
  return (
    <InView
      onView={() =>
        logBannerEvent(
          analyticsTag,
          'view',
          {},
          { failed: 'Error registrando evento de VIEW BANNER:' },
        )
      }
    >
      <View style={sheet.containerCmsLink}>
        {text ? <Text style={[styles.title, sheet.textTitle]}>{text}</Text> : null}
        <TouchableOpacity accessibilityRole="link" accessibilityLabel={name || text} onPress={open}>
          <Image
            src={imageUrl}
            height={props.height || 100}
            resizeMode="stretch"
            onImageError={() => setHasFailed(true)}
          />
        </TouchableOpacity>
      </View>
    </InView>
  );
}

const styles = {
  title: { marginBottom: 8 },
};

export { CmsLink as cmsLink };
