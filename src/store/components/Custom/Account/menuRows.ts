/*
 * Holds the rows of each section of the account menu as data, and picks those that a given
 * customer may see. A row has to pass two tests, its flag and its membership mark, and a row that
 * lacks one of these passes that test. What is left is cut down to the fields that CardProfile
 * takes, in the order of the table. The legal section is the shared list of legal pages, which
 * carry no flags and so always show.
 */
import type { CardProfileProps } from './CardProfile';
import { legalPages } from './legalPages';

/** What a document switches on in the account menu. */
type MenuFlag =
  | 'showMyData'
  | 'showMyOrders'
  | 'showMyAddresses'
  | 'showMyLists'
  | 'showMyPaymentMethods'
  | 'showCommunicationPreferences'
  | 'showDeleteAccount'
  | 'showMyKCPoints'
  | 'showMyAllies'
  | 'showNewTagMyAllies'
  | 'showMyKCExclusivePromotions'
  | 'showMyKCEvents'
  | 'showMyKCRaffles';

/**
 * A flag that the document leaves out counts as off, so a row with a flag stays hidden until it is
 * switched on.
 */
export type MenuFlags = Partial<Record<MenuFlag, boolean>>;

/**
 * The fields that reach the screen. The flags, the membership mark and the `listTitle` of the
 * legal pages are left behind.
 */
type Entry = Pick<CardProfileProps, 'title' | 'link' | 'changeAddressMachine' | 'tagMenuItem'>;

/**
 * The two flags work apart: 'Mis Aliados' shows with `showMyAllies` alone, and gets its tag only
 * if `showNewTagMyAllies` is on as well.
 */
interface Row extends Entry {
  /** Without one the row always shows. */
  flag?: MenuFlag;
  /** Marks the row as new. */
  newFlag?: MenuFlag;
  /**
   * Applies on top of the flag: 'Eliminar mi cuenta' needs both `showDeleteAccount` and a member.
   * The rows of `benefits` don't carry it, so they are returned for anyone, and it is CustomerMenu
   * that keeps their section shut.
   */
  isForMembers?: boolean;
}

/** Who has signed in sees all sections; `benefits` opens only for members of the loyalty programme. */
const sections = {
  account: [
    { flag: 'showMyData', title: 'Mis datos', link: '/my-account/customer' },
    { flag: 'showMyOrders', title: 'Mis pedidos', link: '/orders' },
    {
      flag: 'showMyAddresses',
      title: 'Mis direcciones',
      link: '/geo/address',
      changeAddressMachine: true,
    },
    { flag: 'showMyLists', title: 'Mis listas de favoritos', link: '/list' },
    { flag: 'showMyPaymentMethods', title: 'Mis medios de pago', link: '/payment_methods' },
    {
      flag: 'showCommunicationPreferences',
      title: 'Preferencias de comunicación',
      link: '/home',
      isForMembers: true,
    },
    { flag: 'showDeleteAccount', title: 'Eliminar mi cuenta', link: '/home', isForMembers: true },
  ],
  benefits: [
    { flag: 'showMyKCPoints', title: 'Mis Puntos Norvanta', link: '/puntos_cirel' },
    {
      flag: 'showMyAllies',
      newFlag: 'showNewTagMyAllies',
      title: 'Mis Aliados',
      link: '/my_allies',
    },
    {
      flag: 'showMyKCExclusivePromotions',
      title: 'Mis promociones exclusivas',
      link: '/my-promotions',
    },
    { flag: 'showMyKCEvents', title: 'Mis eventos', link: '/qp_events' },
    { flag: 'showMyKCRaffles', title: 'Mis sorteos', link: '/my-raffles' },
  ],
  service: [
    { title: 'Solicitud PQR', link: '/pqr' },
    { title: 'Preguntas frecuentes', link: '/frequently_asked_questions' },
  ],
  legal: legalPages,
} satisfies Record<string, Row[]>;

/** The rows that a customer finds in a section of the account menu. */
export const menuRows = (
  section: keyof typeof sections,
  flags: MenuFlags,
  isMember: boolean,
): Entry[] =>
  (sections[section] as Row[])
    .filter(({ flag, isForMembers }) => (!flag || flags[flag]) && (!isForMembers || isMember))
    .map(({ title, link, changeAddressMachine, newFlag }) => ({
      title,
      link,
      changeAddressMachine,
      tagMenuItem: !!newFlag && flags[newFlag],
    }));
