/** How the store reports that the current, or temporary, password was refused. */
export const WRONG_PASSWORD = 'CURRENT_PASSWORD_INCORRECT';
