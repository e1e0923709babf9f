export const notRegistered = 'El correo electrónico no se encuentra\n registrado en Norvanta.';
