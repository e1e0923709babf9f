import { type ImageResizeMode, type ImageStyle, StyleSheet } from 'react-native';

import { windowSize } from '@/device/window';
import type { BlockNode } from '@/framework/documents';
import { useChildren } from '@/framework/screens/useChildren';
import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';

import { InView } from '../InView/InView';
import { Image, ImageBackgroundComponent } from '../primitives';

interface ImageNode extends BlockNode {
  props?: {
    /** "background" fills the screen behind the nodes within it; anything else is a banner. */
    type?: string;
    uri?: string;
    resizeMode?: ImageResizeMode;
    /** The size of a banner. */
    width?: ImageStyle['width'];
    height?: ImageStyle['height'];
    style?: ImageStyle;
    /** The looks of a background. */
    imageStyle?: ImageStyle;
  };
}

/** A picture between other blocks, or behind those within it. */
export const ImageComponent = (node: ImageNode) =>
  node.props?.type === 'background' ? <Background node={node} /> : <Banner {...node.props} />;

function Background({ node }: { node: ImageNode }) {
  const { uri, imageStyle, resizeMode } = node.props ?? {};
  const children = useChildren(node);
  return (
    <ImageBackgroundComponent
      source={{ uri }}
      style={[styles.background, { height: windowSize().height }]}
      imageStyle={imageStyle}
      resizeMode={resizeMode}
    >
      {children}
    </ImageBackgroundComponent>
  );
}

function Banner({ uri, resizeMode, style, ...size }: NonNullable<ImageNode['props']>) {
  const { width = '100%', height = '100%' } = { ...size, ...style };
  return (
    <InView
      style={{ width: share(width), height: share(height) }}
      onView={() =>
        logMarketingEvent('af_banner', { af_content_id: uri, af_content: 'banner-home' })
      }
    >
      <Image
        src={uri}
        resizeMode={resizeMode}
        keepsColours
        style={[style, { width: withinShare(width), height: withinShare(height) }]}
      />
    </InView>
  );
}

type Size = ImageStyle['width'];

/** A size in percent refers to the place around the banner: the `InView` takes it, and the picture fills that. */
const share = (size: Size) => (typeof size === 'string' ? size : undefined);
const withinShare = (size: Size) => (typeof size === 'string' ? '100%' : size);

const styles = StyleSheet.create({
  background: { position: 'absolute', flex: 1, width: '100%', backgroundColor: '#000' },
});
