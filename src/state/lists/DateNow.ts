/** The day on the device's calendar, such as "05/03/2024". */
export function DateNow(): string {
  const now = new Date();
  const [day, month] = [now.getDate(), now.getMonth() + 1].map((part) =>
    `${part}`.padStart(2, '0'),
  );
  return `${day}/${month}/${now.getFullYear()}`;
}
