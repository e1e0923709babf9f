/** Browsers have every service. */
export function installLocaleServices(): void {}
