/*
 * Shows either a web page that plays the video or a pale picture with a play sign, depending on
 * whether the page is turned to, its screen is focused and nothing covers it. While the web page
 * loads, the same pale picture lies over it with a loading sign. The script within the page posts
 * "done" once it has found the player, and that message, together with the loading events, moves
 * the stage on until the cover goes.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsCovered } from '@/device/modal/Coverable';
import { Circle, Path, Svg } from '@/device/svg';
import { WebPage } from '@/device/webPage';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { Loading } from '@/store/components/common/Loading/Loading';
import { useStage } from '@/store/components/common/WebView/useStage';
import { colours } from '@/theme/looks';

import { ProductPicture } from '../ProductCard/ProductPicture';
import { playerScript } from './playerScript';

interface VideoPageProps {
  /** The page that plays it. */
  src: string;
  title: string;
  /** A picture of the product, until the video is there. */
  still: string;
  width: number;
  height: number;
  isShown: boolean;
}

/** A video that loads when somebody has turned to it, and ends when they turn away or something covers its screen. */
export function VideoPage({ isShown, ...video }: VideoPageProps) {
  const isFocused = useIsFocused();
  const isCovered = useIsCovered();
  // As soon as one of the three is false the player is unmounted, which is what stops the video.
  // Coming back mounts a new one.
  return isShown && isFocused && !isCovered ? (
    <Player {...video} />
  ) : (
    <Still {...video}>
      <Svg width={64} height={64} viewBox="0 0 64 64" aria-hidden>
        <Circle cx={32} cy={32} r={32} fill={colours.text} fillOpacity={0.8} />
        <Path d="M25 19v26l21-13Z" fill={colours.ground} />
      </Svg>
    </Still>
  );
}

type PlayerProps = Omit<VideoPageProps, 'isShown'>;

function Player({ src, title, ...still }: PlayerProps) {
  const { width, height } = still;
  const { stage, onTidy, onLoaded, onFailed, retry } = useStage(true);
  // The notice takes the place of the web page and its cover alike.
  if (stage === 'failed') {
    return <LoadFailure title="No pudimos cargar el video" retry={retry} />;
  }
  // The web page is mounted under the cover from the start, as it has to load to reach the stage
  // "shown". The script's margin centres a 16:9 player: at 360 by 288 the player is 202.5 high,
  // which leaves 42.75 above it, rounded to 43 by the script.
  return (
    <>
      <WebPage
        uri={src}
        title={title}
        // In the middle, where all of it is seen.
        earlyScript={playerScript((height - (width * 9) / 16) / 2)}
        onMessage={(text) => text === 'done' && onTidy()}
        onLoaded={onLoaded}
        onReopening={retry}
        onFailed={onFailed}
      />
      {stage !== 'shown' && (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <Still {...still}>
            <Loading />
          </Still>
        </View>
      )}
    </>
  );
}

type StillProps = Pick<VideoPageProps, 'still' | 'width' | 'height'> & { children: ReactNode };

/**
 * Has no box of its own: the layer above the picture fills whatever parent it is put in, so that
 * parent must have the picture's size.
 */
const Still = ({ still, width, height, children }: StillProps) => (
  <>
    <ProductPicture src={still} isUpload width={width} height={height} style={styles.pale} />
    <View style={[StyleSheet.absoluteFill, styles.middle]}>{children}</View>
  </>
);

const styles = StyleSheet.create({
  cover: { backgroundColor: colours.ground },
  pale: { opacity: 0.4 },
  middle: { alignItems: 'center', justifyContent: 'center' },
});
