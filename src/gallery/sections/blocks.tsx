import { View } from 'react-native';

import { assetPicture, testPicture } from '@/content/pictures';
import type { BlockNode } from '@/framework/documents';
import { ImageComponent } from '@/store/components/common/Banners/ImageComponent';
import { WhatsappChat } from '@/store/components/common/Banners/WhatsappChat';
import { GridCustom } from '@/store/components/common/Layout/GridCustom';
import { Link } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

import type { Section } from '../Section';

const text = (words: string, context?: string): BlockNode => ({
  componentName: 'rich-text',
  props: { text: words, context, style: 'home-card-title-main' },
});
const banner = (props: object): BlockNode => ({
  componentName: 'cms-link',
  props: {
    name: 'Arroz',
    redirectionUrl: 'plp-search/supermercado/despensa',
    imageUrl: testPicture('franja-arroz'),
    style: 'home-cms-link',
    ...props,
  },
});
const title = (props: object): BlockNode => ({
  componentName: 'slider-info',
  style: 'home-slider-main-info',
  props: { title: '¡Super ofertas!', description: 'Descuentos imperdibles', ...props },
});
const page = (index: number, words: string): BlockNode => ({
  componentName: 'tabs-page',
  props: { index },
  children: [text(words)],
});
const behind: BlockNode = {
  props: { type: 'background', uri: assetPicture('fondo-puntos'), resizeMode: 'cover' },
  children: [
    {
      componentName: 'rich-text',
      props: { text: 'Sobre la imagen', style: 'home-card-description' },
    },
  ],
};

const linkText = { ...texts.body, color: colours.choice, padding: 12, minHeight: touchSize };

export const blocks: Section = {
  title: 'Bloques',
  hooks: {
    useCustomer: async () => ({ name: 'Ana' }),
    useSlowService: () => new Promise(() => {}),
  },
  pieces: {
    'slider-info': title({}),
    'slider-info, con enlace': title({
      linkText: 'Ver todas',
      link: 'plp-search/?collection=13361',
      separator: true,
    }),
    'slider-info, largo': title({
      title: 'Electrodomésticos, tecnología y todo para tu hogar',
      description: 'Todo lo que necesitas para estrenar, con envío gratis a tu casa',
      linkText: 'Ver todas',
    }),
    'cms-link': banner({}),
    'cms-link, con título': banner({ text: 'Arroces y granos' }),
    infoCard: {
      componentName: 'infoCard',
      props: {
        text: 'Todo para tu despensa',
        image: testPicture('tarjeta-ofertas'),
        redirecTo: '/plp-search/supermercado/despensa',
      },
    },
    'whatsapp-chat': () => (
      <View style={{ height: 80, backgroundColor: colours.grouped }}>
        <WhatsappChat props={{ phone: '573000000000', style: 'whatsapp-chat' }} />
      </View>
    ),
    image: {
      componentName: 'image',
      props: { uri: testPicture('franja-hogar'), height: 100, resizeMode: 'cover' },
    },
    'image, de fondo': () => (
      <View style={{ height: 120, overflow: 'hidden' }}>
        <ImageComponent {...behind} />
      </View>
    ),
    'rich-text': text('Hola, {name}', 'useCustomer'),
    'rich-text, sin respuesta': text('Hola, {name}', 'useSlowService'),
    'rich-text, con nodos': {
      componentName: 'rich-text',
      props: { style: 'home-card-title-main' },
      children: [text('Dos nodos '), text('en un texto')],
    },
    'tabs-controller': {
      componentName: 'tabs-controller',
      props: { items: [{ label: 'Mercado' }, { label: 'Droguería' }, { label: 'Hogar' }] },
      children: [page(0, 'Arroz'), page(1, 'Suero'), page(2, 'Canasta')],
    },
    'grid, en fila': {
      componentName: 'grid',
      props: { container: true, direction: 'row', justifyContent: 'space-between' },
      children: [text('Uno'), text('Dos'), text('Tres')],
    },
    'GridCustom, hacia el lado': () => (
      <GridCustom mode="scroll-view" horizontal>
        {['Frutas', 'Verduras', 'Carnes', 'Lácteos', 'Panadería', 'Bebidas'].map((name) => (
          <Link key={name} href="/categories" text={name} style={{ text: linkText }} />
        ))}
      </GridCustom>
    ),
    'title-vrumo': {
      componentName: 'title-vrumo',
      props: {
        isActive: true,
        title: 'Tienda Vrumo Norvanta',
        description: 'Todo lo que necesitas en tiempo récord',
      },
    },
    'divider-line': { componentName: 'divider-line', props: { style: 'divider-vrumo-store' } },
    'close-modal-component': { componentName: 'close-modal-component' },
  },
};
