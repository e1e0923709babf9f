import { windowSize } from '@/device/window';
import { useCmsConfigStore } from '@/framework/document/useCmsConfigStore';

import { Slider } from './Slider';

/** The banners of the express store's benefits. */
export function BenefitsPLP() {
  const benefits = useCmsConfigStore((store) => store.context?.plpBenefits) ?? [];
  const sliderData = benefits.map(({ image, href, name }, index) => ({
    image,
    href,
    name,
    analyticsTag: `SliderBenefits item ${index + 1}`,
  }));
  return (
    <Slider
      props={{ sliderData, analyticsTag: 'SliderBenefits' }}
      style="home-slider-main-plp"
      autoplay
      autoplayInterval={5000}
      widthImages={0.9 * windowSize().width}
      isRedirect
    />
  );
}
