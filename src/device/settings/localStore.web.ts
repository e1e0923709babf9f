/** In a browser one origin serves the app and its store. */
export const localStoreUrl = window.location.origin;
