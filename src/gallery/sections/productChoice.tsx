/*
 * Builds the gallery pieces in which someone picks the SKU of a product or adds a warranty to it.
 * The two factories take fixture data and return a component that holds the choice in its own
 * state, since the widgets are controlled and show only what they are passed. The factories run
 * once, while the module loads, so each piece keeps one component identity across renders.
 */
import { useState } from 'react';

import { productWith } from '@/state/product/productFixtures';
import { findSku, type SkuSelection } from '@/state/product/skuChoice';
import {
  AddWarrantyButton,
  AwaitedWarranty,
} from '@/store/components/Custom/ProductDetail/AddWarrantyButton';
import { SkuSelectorOptions } from '@/store/components/Custom/ProductDetail/SkuSelectorOptions';

import type { Section } from '../Section';

/**
 * The SKU is looked up from the current selection on each render and not stored, so the two can't
 * disagree.
 */
const choosing = (product: ReturnType<typeof productWith>, start: SkuSelection) =>
  function Choice() {
    const [chosen, choose] = useState(start);
    return (
      <SkuSelectorOptions
        fields={product.skuSpecifications}
        product={product}
        style="default-product-detail"
        selectedSku={chosen}
        sku={findSku(product, chosen)}
        onStateChangeSelectedSku={choose}
      />
    );
  };

/**
 * The value 30 occurs under both fields, so only `displayName` tells those two choices apart.
 */
const trousers = productWith(['Cintura', 'Largo'], {
  a: { values: ['30', '30'], stock: 3 },
  b: { values: ['32', '32'], stock: 3 },
  c: { values: ['34', '32'], stock: 0 },
});
/**
 * The piece starts at Sencillo with #1d4ed8, but Sencillo comes only with #f8f4e3, so no SKU
 * matches both values.
 */
const sheet = productWith(['Tamaño', 'Color'], {
  a: { values: ['Semidoble con resorte extragrande', '#1d4ed8'], stock: 3 },
  b: { values: ['Sencillo', '#f8f4e3'], stock: 3 },
  c: { values: ['Doble', '#23272b'], stock: 3 },
  d: { values: ['Queen', '#8b1e3f'], stock: 3 },
});

const warranty = (price: string) =>
  function Warranty() {
    const [isChosen, setIsChosen] = useState(true);
    return (
      <AddWarrantyButton
        productWarrantyMonths="36"
        productWarrantyPrice={price}
        isChosen={isChosen}
        onWarrantyChange={setIsChosen}
      />
    );
  };

export const productChoice: Section = {
  title: 'Opciones de un producto',
  pieces: {
    'Valores iguales, uno agotado': choosing(trousers, [
      { displayName: 'Cintura', value: '30' },
      { displayName: 'Largo', value: '30' },
    ]),
    'Colores sin nombre, y una combinación que no existe': choosing(sheet, [
      { displayName: 'Tamaño', value: 'Sencillo' },
      { displayName: 'Color', value: '#1d4ed8' },
    ]),
    AddWarrantyButton: warranty('49900'),
    'AddWarrantyButton, con un precio largo': warranty('1329900.5'),
    AwaitedWarranty,
  },
};
