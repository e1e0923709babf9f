const { now } = Date;
let days = 0;

/** Lets a day go by: the app asks anew for what it remembers only for a while. */
export function passDay(): void {
  days++;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + days * 86_400_000);
}
