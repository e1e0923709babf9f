import { absolute, centred, row, spacedRow } from '../shared';

export const frame = {
  secondContainer: {
    backgroundColor: '#FBFBFB',
    borderRadius: 22,
    paddingHorizontal: 25,
    paddingVertical: 22,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    height: '89%',
    width: '100%',
  },
  closeButton: { ...absolute, zIndex: 100, borderRadius: 50, padding: 10, right: 10, top: 10 },
  detailContainer: { backgroundColor: '{palette.primary.light}', marginTop: 50 },
  containerDetailBackground: { backgroundColor: '#F8F8F8', marginTop: 5, borderRadius: 25 },
  containerQuantityAddToCart: {
    ...centred,
    ...row,
    paddingVertical: 20,
    backgroundColor: '{palette.primary.light}',
  },
  containerTitle: {
    ...spacedRow,
    width: '100%',
    backgroundColor: '{palette.primary.light}',
    paddingTop: 23,
    paddingBottom: 10,
    paddingHorizontal: 25,
  },
  textTitle: {
    fontFamily: 'Montserrat-SemiBold',
    fontStyle: 'normal',
    fontWeight: 200,
    fontSize: '{fontSize[4]}',
    lineHeight: 12,
    color: '{palette.black.main}',
    marginHorizontal: '15%',
    paddingTop: 10,
  },
};
