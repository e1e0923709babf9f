import { row } from '../shared';

export const fractions = {
  containerFractionalProduct: {
    ...row,
    backgroundColor: '{palette.primary.light}',
    paddingTop: 14,
    paddingLeft: '{spacing[3]}',
    paddingBottom: 19,
    borderWidth: 1,
    borderColor: '{palette.gray.300}',
    borderRadius: '{spacing[2]}',
    marginBottom: 10,
  },
  leftContainerFractionalProduct: { marginRight: 17 },
  rightContainerFractionalProduct: { width: '70%' },
  nameTextFractionalProduct: {
    width: '100%',
    fontSize: '{fontSize[3]}',
    fontFamily: '{fonts.main.semiBold}',
    color: '{palette.secondary.dark}',
    marginBottom: 2,
  },
  priceTextFractionalProduct: {
    fontSize: '{fontSize[6]}',
    fontFamily: 'Montserrat-SemiBold',
    color: '{palette.secondary.dark}',
  },
  imageFractionalProduct: { width: 68, height: 68 },
  containerFractionalSummary: { marginTop: 10, paddingHorizontal: 14 },
  titleContainerFractionalSummary: { alignItems: 'center', marginBottom: 14 },
  titleTextFractionalSummary: {
    fontFamily: 'Montserrat-SemiBold',
    fontSize: '{fontSize[5]}',
    color: '{palette.secondary.main}',
  },
  infoContainerFractionalSummary: { marginBottom: '{spacing[1]}' },
  detailInfoContainerFractionalSummary: {
    ...row,
    justifyContent: 'space-between',
    marginBottom: 6,
  },
  nameContainerFractionalSummary: { width: '85%' },
  detailTextFractionalSummary: {
    fontSize: '{fontSize[3]}',
    fontFamily: '{fonts.main.semiBold}',
    color: '{palette.secondary.dark}',
  },
  totalContainerFractionalSummary: { alignItems: 'flex-end' },
  totalValueFractionalSummary: {
    fontSize: '{fontSize[5]}',
    fontFamily: 'Montserrat-SemiBold',
    color: '{palette.secondary.dark}',
  },
};
