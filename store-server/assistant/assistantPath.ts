/** Where customers call the shopping assistant. */
export const assistantPath = '/prod/';
