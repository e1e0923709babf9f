/*
 * Holds the items of the home page's sliders. Short tuples of name, target and picture go through
 * `itemsOf`, which turns them into slider items and numbers their analytics tags.
 */
import { picture, testPicture } from '../pictures';
import type { SliderItem } from './homeParts';

const technology = 'plp-search/electrodomesticos-y-tecnologia';
const pantry = 'plp-search/supermercado/despensa';
const cleaning = 'plp-search/supermercado/aseo-del-hogar';
const laptop =
  'product/computador-portatil-hp-14-pulgadas-intel-celeron-n4500-256gb-ssd--8gb-ram-hp-240-g9-1002297905/p';

/**
 * All three parts are strings, so the compiler won't notice if two of them are swapped.
 */
type Item = [name: string, href: string, image: string];

/**
 * Tags count from 1: the first item of `SliderTwo` gets `SliderTwo item 1`. They follow the
 * position, so moving an item changes the tag under which its taps are counted.
 */
const itemsOf = (slider: string, items: Item[]): SliderItem[] =>
  items.map(([name, href, image], index) => ({
    image,
    href,
    name,
    analyticsTag: `${slider} item ${index + 1}`,
  }));

export const stripItems = itemsOf('SliderOne', [
  ['¡Super ofertas!', pantry, testPicture('cinta-ofertas')],
  ['Despensa', pantry, picture('cinta-despensa')],
  ['Aseo', cleaning, picture('cinta-aseo')],
]);

export const mainItems = itemsOf('SliderOne', [
  ['Electrodomesticos', technology, picture('campana-electrohogar')],
  ['Despensa', pantry, picture('campana-despensa')],
  ['Aseo', cleaning, picture('campana-aseo')],
  ['Portatil', laptop, picture('campana-portatil-estudio')],
  ['Portatil', laptop, picture('campana-portatil-trabajo')],
  ['Portatil', laptop, picture('campana-portatil-casa')],
  ['Tecnología', technology, picture('campana-tecnologia')],
]);

/**
 * Gives one picture to seven items, which then differ in name, target and tag.
 */
const sameEverywhere = (slider: string, image: string) =>
  itemsOf(slider, [
    ['Electrodomesticos', technology, image],
    ['Despensa', pantry, image],
    ['Aseo', cleaning, image],
    ['Computador portatil', laptop, image],
    ['Computador', laptop, image],
    ['Portatil', laptop, image],
    ['Tecnología', technology, image],
  ]);

export const offerItems = sameEverywhere('SliderTwo', testPicture('tarjeta-ofertas'));
export const brandItems = sameEverywhere('SliderThree', testPicture('tarjeta-marcas'));
