/** Joining, claiming an account, and the invitation to the phone app. */
export const newcomers = {
  claim_no_match: 'These details match no account that is waiting to be claimed.',
  join_address_taken: 'There is already an account for this e-mail address.',
  password_too_short: 'The password needs at least six characters.',
  passwords_differ: 'The two passwords are not the same.',
};
