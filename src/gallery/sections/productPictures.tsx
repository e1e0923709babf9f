/*
 * Shows the picture slider of a product and, on its own, the page that plays a video. Picture
 * names become test pictures, and the name `nada` stands for one that can't be loaded. The slider
 * pieces run inside `WithContent`, while the video pieces measure their own width and pass it on.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { testPicture } from '@/content/pictures';
import { settings } from '@/device/settings';
import { useStyles } from '@/framework/styles/useStyles';
import { priceOf, rice } from '@/state/catalog/cardFixtures';
import { normalizeFlagsFiltered } from '@/state/machines/cmsManager/normalizeFlagsFiltered';
import { SliderImage } from '@/store/components/Custom/MediaSlider/SliderImage';
import { VideoPage } from '@/store/components/Custom/MediaSlider/VideoPage';

import type { Section } from '../Section';
import { WithContent } from '../WithContent';

const cookies = 'galletas-de-soda-migalina-x-5-tacos';
/**
 * Serves both as the id of the video and as the name of its still picture.
 */
const cooker = 'licuadora-10-velocidades-con-vaso-de-vidrio-batiluna';

/**
 * The 20 percent leads from 19900 to the card price of 15920; the ordinary price of 17910 is 10
 * percent lower.
 */
const reduced = {
  ...rice,
  price: priceOf(17910, {
    listPrice: 19900,
    discountPercentage: 20,
    tcDiscount: { id: 'tcnPrice', value: 15920 },
  }),
};
/**
 * Three flags that differ only in position, with dates wide enough to include today.
 */
const flagsFiltered = normalizeFlagsFiltered(
  ['top-rigth', 'bottom-left', 'bottom-rigth'].map((position) => ({
    id: '9001',
    type: 'skus',
    imgUrl: testPicture('sello-exclusivo'),
    position,
    dateStart: '2020-01-01',
    dateEnd: '2999-01-01',
    status: true,
  })),
);

/** The pictures of a product, some of them with flags over them. */
const pictures = (names: string[], flags?: typeof flagsFiltered) =>
  function Pictures() {
    // Passing flags also swaps the plain product for the reduced one, so a single argument decides
    // both.
    return (
      <WithContent>
        <SliderImage
          images={names.map(testPicture)}
          style="default-product-detail"
          infoProduct={flags ? reduced : rice}
          flagsFiltered={flags}
          Style={useStyles('home-product-list-slider')}
        />
      </WithContent>
    );
  };

const video = (id: string, isShown: boolean) =>
  function Video() {
    // 328 is used just until the first layout reports the real width.
    const [width, setWidth] = useState(328);
    return (
      <View
        style={{ height: 288 }}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <VideoPage
          src={`${settings.NORVANTA_VIDEO_HOST}/watch?v=${id}`}
          title="Video 2 de 2"
          still={testPicture(cooker)}
          width={width}
          height={288}
          isShown={isShown}
        />
      </View>
    );
  };

export const productPictures: Section = {
  title: 'Imágenes de un producto',
  pieces: {
    Varias: pictures([cookies, `${cookies}-reverso`, `${cookies}-servido`]),
    'Una, con distintivos': pictures([cookies], flagsFiltered),
    Ninguna: pictures([]),
    'Una que no se puede cargar': pictures(['nada']),
    'Un video, antes de llegar a él': video(cooker, false),
    'Un video': video(cooker, true),
    'Un video que no se puede cargar': video('nada', true),
  },
};
