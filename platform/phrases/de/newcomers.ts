/**
 * Reasons why joining fails. The minimum of six characters is written out as words, so change it
 * together with the password check.
 */
export const newcomers = {
  claim_no_match: 'Diese Angaben passen zu keinem vorbereiteten Konto.',
  join_address_taken: 'Für diese E-Mail-Adresse gibt es schon ein Konto.',
  password_too_short: 'Das Passwort braucht mindestens sechs Zeichen.',
  passwords_differ: 'Die beiden Passwörter stimmen nicht überein.',
};
