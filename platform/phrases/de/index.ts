/** German phrases; ids missing here are said in English. */
export const de = {
  back_arrows: '« Zurück',
  cancel: 'Abbrechen',
  close: 'Schließen',
  confirm: 'Bestätigen',
  log_in: 'Anmelden',
  log_out: 'Abmelden',
  sign_out: 'Abmelden',
  signing_out: 'Du wirst abgemeldet …',
};
