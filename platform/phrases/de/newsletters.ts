/**
 * Labels for adding, creating, setting up and saving newsletters.
 */
export const newsletters = {
  add_newsletter: 'Newsletter hinzufügen',
  create_newsletter: 'Newsletter erstellen',
  newsletter_settings: 'Newsletter-Einstellungen',
  save_newsletter: 'Newsletter speichern',
};
