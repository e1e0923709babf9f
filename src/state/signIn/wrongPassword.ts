const rules: [isKept: (password: string) => boolean, message: string][] = [
  [(password) => password !== '', 'La contraseña no puede estar vacía.'],
  [(password) => password.length >= 8, 'Debe tener al menos 8 caracteres.'],
  [(password) => /[A-Z]/.test(password), 'Debe contener al menos una letra mayúscula.'],
  [(password) => /\d/.test(password), 'Debe contener al menos un número.'],
];

/** What the services would refuse a new password for, if anything. */
export const wrongPassword = (password: string): string | undefined =>
  rules.find(([isKept]) => !isKept(password))?.[1];
