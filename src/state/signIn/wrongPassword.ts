/** What the services ask of a new password, in the order in which the customer reads it. */
export const passwordRules: [pattern: RegExp, message: string][] = [
  [/./, 'La contraseña no puede estar vacía.'],
  [/.{8}/, 'Debe tener al menos 8 caracteres.'],
  [/[A-Z]/, 'Debe contener al menos una letra mayúscula.'],
  [/\d/, 'Debe contener al menos un número.'],
];

/** What the services would refuse a new password for, if anything. */
export const wrongPassword = (password: string): string | undefined =>
  passwordRules.find(([pattern]) => !pattern.test(password))?.[1];
