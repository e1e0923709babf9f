/** What the platform's own identity service says of a wrong code or password, and of a code that comes a day late. */
export const wrongEntries = ['WrongCredentials', 'InvalidToken', 'InvalidEmail'];
