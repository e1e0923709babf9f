/** Has what a customer scrolled stay there while another screen hides it. Phones see to that themselves. */
export function keepScrollPlaces(): void {}
