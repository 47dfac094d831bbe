/** An administrator sets a member's password. */
export const password = {
  confirm_password: 'Repeat the password',
  new_password: 'New password',
  password_reset: 'Set a new password',
  password_succesfully_updated: 'The password was changed.',
};
