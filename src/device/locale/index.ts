/** Brings number, date, plural and locale-name formatting for Spanish where the system lacks them. */
export declare function installLocaleServices(): void;
