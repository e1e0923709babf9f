/*
 * Builds the allies' style sheet mostly from references to the entries of the events sheet, so a
 * change to those entries shows here too.
 */
import { loyalty } from './loyalty';
import { button, buttonText } from './noticeBox';

/** Their cards look like those of the programme's events. */
const events = loyalty['styles.qp-events-styles'];

/**
 * The spreads make copies, so the height of 500 and the button's margins don't reach the objects
 * they come from.
 */
export const allies = {
  'styles.my-allies': {
    containerLoading: events.mainContainer,
    imageStyles: events.imageStyles,
    logo: { alignSelf: 'center', marginTop: 12 },
    myAlliesDescriptionContainer: events.eventDescriptionContainer,
    descriptionMyAllies: events.eventDescription,
    containerButton: { ...button, marginTop: 16, marginHorizontal: 16 },
    buttonText,
    awaitedCard: { ...events.awaitedCard, height: 500 },
  },
};
