/**
 * Texts for adding a language and rewording its phrases. In phrasesFor an organisation's own
 * wording is laid over the built-in one, so an original shows again only once its id is absent
 * there.
 */
export const languages = {
  create_new_language: 'Add a language',
  created_new_language: 'The language was added.',
  filter_language: 'Find a phrase',
  language_admin_blurb:
    'Double-click a text to change it, or empty it to restore the original. Members see it when they next open the app.',
  language_already_exists_warning: 'The language could not be added. Perhaps it exists already.',
  language_changes_saved: 'The text was saved.',
};
