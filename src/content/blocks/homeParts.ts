/*
 * Holds the builders that turn short descriptions into content nodes for both homes. Most of them
 * set defaults first and spread the caller's settings after them, so the caller wins.
 */
import type { JsonRecord } from '@/framework/documents';

import { picture } from '../pictures';
import { grid } from './furniture';
import type { ContentNode } from './types';

/** What the homes of both stores are made of. */

export const scrollingBody = (children: ContentNode[]): ContentNode => ({
  componentName: 'grid-custom',
  props: { container: true, mode: 'scroll-view', style: 'home-container' },
  children,
});

export interface SliderItem {
  image: string;
  href: string;
  name: string;
  analyticsTag: string;
}

/**
 * The settings land on the node itself, beside autoplay, and props holds just the items. A setting
 * such as visibleDots therefore doesn't belong in props here, unlike in the other builders.
 */
export const slider = (
  name: string,
  sliderData: SliderItem[],
  settings: JsonRecord,
): ContentNode => ({
  componentName: 'slider',
  name,
  style: 'home-slider-main',
  autoplay: true,
  autoplayInterval: 5000,
  ...settings,
  props: { sliderData },
});

export const sectionTitle = (name: string, props: JsonRecord): ContentNode => ({
  componentName: 'slider-info',
  name,
  style: 'home-slider-main-info',
  props,
});

interface Strip {
  name: string;
  redirectionUrl: string;
  imageUrl: string;
  analyticsTag: string;
  /**
   * Replaces the 100 that strip sets: the express home passes 69.
   */
  height?: number;
}

/** A banner over the whole width. */
export const strip = (name: string, props: Strip): ContentNode =>
  grid(
    [
      {
        componentName: 'cms-link',
        name,
        props: { variantUrl: 'internal', style: 'home-cms-link', height: 100, ...props },
      },
    ],
    'home-banner-container',
  );

/**
 * The styles belong to the node, and the rest goes into props, where a caller can also switch off
 * the header or the showcase.
 */
export const shelf = (
  name: string,
  props: JsonRecord,
  styles = 'default-slider-custom',
): ContentNode => ({
  componentName: 'product-showcase',
  name,
  styles,
  props: {
    stylesProductList: 'home-product-list-slider',
    isActiveHeaderTitleCms: true,
    isActiveShowCaseCms: true,
    ...props,
  },
});

/**
 * The third entry is the name of a picture, not its address; categoryCarousel resolves it.
 */
type Category = [name: string, href: string, picture: string];

/**
 * The extra props come last and can replace even the data or the analytics name of the whole
 * carousel.
 */
export const categoryCarousel = (
  style: string,
  categories: Category[],
  props?: JsonRecord,
): ContentNode => ({
  componentName: 'category-list',
  name: 'CategoriesHome',
  props: {
    isSlider: true,
    style,
    analyticsTag: 'SliderCategories',
    data: categories.map(([name, href, image], index) => ({
      name,
      href,
      status: true,
      urlImage: picture(image),
      // All banners from the fourth on are reported under one name.
      analyticsTag: `Banner Categories ${Math.min(index + 1, 4)}`,
    })),
    ...props,
  },
});

/** A pop-up with a promotion. Its name tells the home on which it opens. */
export const promotion = (name: string): ContentNode => ({
  componentName: 'pop-up',
  name,
  props: {
    button: { link: 'plp-search/?collection=28831' },
    openWith: { active: true, beforeDate: '', afterDate: '' },
    typeOpen: 'active',
    imageBackground: { url: picture('promocion') },
    enableClose: true,
    cooldownMinutes: 4,
  },
});
