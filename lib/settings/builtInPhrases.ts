/** Phrases of the sign-in screens for a phone build that knows no organisation yet. */
export const builtInPhrases: Record<string, string> = {
  log_in: 'Sign in',
  login_msg_email_or_usr: 'E-mail or user name',
  login_password: 'Password',
  login_no_access: 'Forgot your password?',
  login_error_message: 'We could not sign you in. Please try again.',
  back_arrows: 'Back',
  waiting: 'Waiting for your sign-in…',
  get_access: 'Get access',
  join_now: 'Join now',
  about_us: 'About us',
  offline_message: 'You are offline. We will reconnect as soon as the network is back.',
};
