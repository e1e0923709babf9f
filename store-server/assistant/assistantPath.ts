/** The path of the socket on which customers call the shopping assistant. */
export const assistantPath = '/prod/';
