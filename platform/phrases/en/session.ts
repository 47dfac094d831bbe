/** End of a session, acting as another member, biometric sign-in. */
export const session = {
  biometrics_credentials_label: 'Sign in without typing your password, with your %{type}.',
  biometrics_sign_in_message: 'Sign in with your %{type}',
  biometrics_use_type: 'Use my %{type}',
  dismiss: 'Stay signed in',
  face: 'face',
  log_out: 'Sign out',
  log_out_message: 'You have been idle for a while and will be signed out soon.',
  logout: 'Sign out',
  seconds: 'seconds',
  sign_out: 'Sign out',
  signing_out: 'Signing out…',
  skip_for_now: 'Not now',
  switch_back: 'Return to my account',
  switch_user: 'Switch account',
  touch: 'fingerprint',
  try_again: 'Try again',
};
