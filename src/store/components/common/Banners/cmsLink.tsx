import { TouchableOpacity, View } from 'react-native';

import type { BlockNode } from '@/framework/documents';
import { useStyles } from '@/framework/styles/useStyles';

import { useFailedPicture } from '../Failure/useFailedPicture';
import { InView } from '../InView/InView';
import { Image, Text } from '../primitives';
import { logBannerClick, logBannerView } from './logBannerEvent';
import { useOpenBanner } from './useOpenBanner';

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

/** A picture over the whole width that opens a list or an outside page. Left out when the picture can't be loaded. */
function CmsLink({ props = {} }: CmsLinkNode) {
  const { text, variantUrl, redirectionUrl, imageUrl = '', name, analyticsTag } = props;
  const sheet = useStyles(props.style);
  const openBanner = useOpenBanner();
  const [hasFailed, fail] = useFailedPicture(imageUrl);
  if (hasFailed) return null;

  const open = () => {
    openBanner(redirectionUrl, name, variantUrl === 'external');
    logBannerClick(analyticsTag, redirectionUrl, imageUrl);
  };
  return (
    <InView onView={() => logBannerView(analyticsTag)}>
      <View style={sheet.containerCmsLink}>
        {text ? <Text style={[styles.title, sheet.textTitle]}>{text}</Text> : null}
        <TouchableOpacity accessibilityRole="link" accessibilityLabel={name || text} onPress={open}>
          <Image
            src={imageUrl}
            height={props.height || 100}
            resizeMode="stretch"
            keepsColours
            onImageError={fail}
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
