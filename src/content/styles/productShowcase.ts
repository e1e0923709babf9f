import { spacedRow } from './shared';

const shelf = {
  container: { flexDirection: 'column' },
  header: { ...spacedRow, padding: '{spacing[2]}', marginHorizontal: 10, paddingVertical: 5 },
  headerCollections: {
    marginHorizontal: 0,
    padding: 0,
    paddingVertical: 10,
    paddingLeft: '{spacing[3]}',
  },
  text: {
    marginTop: 8,
    color: '{palette.secondary.button}',
    fontFamily: '{fonts.primary.extraBold}',
    fontSize: '{fontSize[3]}',
  },
  link: {
    text: {
      color: '{palette.secondary.button}',
      fontFamily: '{fonts.primary.extraBold}',
      fontSize: '{fontSize[2]}',
    },
  },
  textDescription: {
    color: '{palette.gray.C300}',
    fontFamily: 'Montserrat-SemiBold',
    fontSize: '{fontSize[2]}',
  },
  separatorText: {
    borderBottomColor: '{palette.gray.D600}',
    borderBottomWidth: 1,
    marginBottom: 20,
    marginHorizontal: 24,
  },
  scrollCollections: { paddingBottom: 10 },
  buttonTabCollections: { borderBottomColor: '{palette.gray.E800}', borderBottomWidth: 2 },
  buttonTabCollectionSelected: {
    borderBottomColor: '{palette.secondary.button}',
    borderBottomWidth: 2,
  },
  textTabCollections: {
    fontFamily: '{fonts.primary.semiBold}',
    fontSize: '{fontSize[3]}',
    marginBottom: 10,
    marginHorizontal: 20,
  },
  textTabCollectionSelected: {
    color: '{palette.secondary.button}',
    fontFamily: '{fonts.primary.extraBold}',
  },
};

/** The header of shelves without tabs. */
const header = { ...spacedRow, padding: '{spacing[3]}', marginHorizontal: 10 };

export const productShowcase = {
  'styles.default-slider-custom': shelf,
  'styles.slider-custom-home': {
    container: shelf.container,
    header,
    text: {
      color: '{palette.secondary.button}',
      fontFamily: '{fonts.primary.extraBold}',
      fontSize: '{fontSize[3]}',
      width: '95%',
    },
    link: shelf.link,
    textDescription: shelf.textDescription,
    separatorText: shelf.separatorText,
  },

  'styles.slider-custom-category': {
    container: shelf.container,
    header,
    text: {
      color: '{palette.gray.C200}',
      fontFamily: '{fonts.primary.extraBold}',
      fontSize: '{fontSize[4]}',
    },
    link: shelf.link,
    textDescription: {
      color: '{palette.gray.C300}',
      fontFamily: 'Montserrat-SemiBold',
      fontSize: '{fontSize[1]}',
    },
    separatorText: shelf.separatorText,
  },
};
