import { deletionNotice } from '../noticeBox';

/** Empties a list, or buys it. */
export const buyBar = { ...deletionNotice };
