import type { Banner } from './drawBanner';

/** The campaigns of the homes. */
export const banners: Record<string, Banner> = {
  'cinta-ofertas': {
    format: 'ribbon',
    colours: 'sun',
    title: ['¡Super ofertas!'],
    text: 'Llena tu despensa por menos',
    shows: 'despensa',
  },
  'cinta-despensa': {
    format: 'ribbon',
    colours: 'mint',
    title: ['Despensa al día'],
    text: 'Granos para cada receta',
    shows: 'granos',
  },
  'cinta-aseo': {
    format: 'ribbon',
    colours: 'sun',
    title: ['Casa reluciente'],
    text: 'Todo en aseo del hogar',
    shows: 'aseo-del-hogar',
  },
  'cinta-vrumo': {
    format: 'ribbon',
    colours: 'sun',
    title: ['¡Super ofertas!'],
    text: 'En tu puerta en 15 minutos',
    shows: 'pasabocas-y-helados',
  },

  'campana-electrohogar': {
    format: 'wide',
    colours: 'sky',
    title: ['Estrena', 'tu cocina'],
    text: 'Todo para cocinar',
    shows: 'electro-hogar',
  },
  'campana-despensa': {
    format: 'wide',
    colours: 'rose',
    title: ['El mercado', 'de la semana'],
    text: 'Lo mejor por menos',
    shows: 'despensa',
  },
  'campana-aseo': {
    format: 'wide',
    colours: 'sky',
    title: ['Limpio,', 'muy limpio'],
    text: 'Aseo para toda la casa',
    shows: 'aseo-del-hogar',
  },
  'campana-portatil-estudio': {
    format: 'wide',
    colours: 'rose',
    title: ['Listo para', 'estudiar'],
    text: 'Portátiles livianos',
    shows: 'laptop',
  },
  'campana-portatil-trabajo': {
    format: 'wide',
    colours: 'sky',
    title: ['Tu oficina,', 'donde estés'],
    text: 'Portátiles para trabajar',
    shows: 'laptop#4a5158',
  },
  'campana-portatil-casa': {
    format: 'wide',
    colours: 'rose',
    title: ['Uno para', 'toda la casa'],
    text: 'Un portátil para todos',
    shows: 'laptop',
  },
  'campana-tecnologia': {
    format: 'wide',
    colours: 'sky',
    title: ['Conéctate', 'a lo nuevo'],
    text: 'Imagen y sonido',
    shows: 'tv-audio-y-video',
  },

  'franja-arroz': {
    format: 'strip',
    colours: 'rose',
    title: ['Arroz que rinde'],
    text: 'Elige el de tu familia',
    shows: 'arroces-empacados-y-granel',
  },
  'franja-tecnologia': {
    format: 'strip',
    colours: 'blue',
    title: ['Tecnología'],
    text: 'Para jugar, ver y trabajar',
    shows: 'comunicaciones',
  },
  'franja-medicamentos': {
    format: 'strip',
    colours: 'sky',
    title: ['Tu droguería'],
    text: 'Siempre cerca de ti',
    shows: 'medicamentos',
  },
  'franja-hogar': {
    format: 'strip',
    colours: 'red',
    title: ['Renueva tu hogar'],
    text: 'Detalles para cada rincón',
    shows: 'hogar',
  },

  'tarjeta-ofertas': {
    format: 'card',
    colours: 'red',
    title: ['¡Super', 'ofertas!'],
    shows: 'supermercado',
  },
  'tarjeta-marcas': {
    format: 'brand',
    colours: 'sky',
    title: ['Nuestras', 'marcas'],
    shows: 'despensa',
  },

  promocion: {
    format: 'poster',
    colours: 'red',
    title: ['La hora', 'del café'],
    text: 'Descubre nuestra selección',
    shows: 'cafe-chocolate-y-aromaticas',
  },
  'ayuda-vrumo': {
    format: 'poster',
    colours: 'blue',
    title: ['En tu puerta', 'en 15 minutos'],
    text: 'Toca Vrumo para lo que necesitas ya',
    shows: 'motor-scooter',
  },
  'ayuda-norvanta': {
    format: 'poster',
    colours: 'red',
    title: ['Toda la', 'tienda'],
    text: 'Toca Norvanta para hacer el mercado',
    shows: 'shopping-cart',
  },
  'puntos-norvanta': {
    format: 'wide',
    colours: 'blue',
    title: ['Puntos', 'Norvanta'],
    text: 'Cada compra suma',
    shows: 'wrapped-gift',
  },
};
