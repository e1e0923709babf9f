/**
 * Holds the app's name and its display name, both alike.
 */
export const appManifest = { name: 'Norvanta', displayName: 'Norvanta' };
