/**
 * Setting a new password, repeating it and confirming the change.
 */
export const password = {
  confirm_password: 'Passwort wiederholen',
  new_password: 'Neues Passwort',
  password_reset: 'Neues Passwort festlegen',
  password_succesfully_updated: 'Das Passwort wurde geändert.',
};
