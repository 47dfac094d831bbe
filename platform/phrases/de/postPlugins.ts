/**
 * Plugins inside a post: acknowledging, translating, printing and their settings. Acknowledging
 * moves from the sending text to either the sent or the error text, and translating has the same
 * loading and error pair. print_button_label quotes "Drucken", the text of print_tour_sheet, so
 * change both together.
 */
export const postPlugins = {
  acknowledge: 'Bestätigen',
  acknowledgement_error_response:
    'Deine Bestätigung konnte nicht gesendet werden. Bitte versuche es erneut.',
  acknowledgement_sent_response: 'Deine Bestätigung wurde gesendet.',
  available_languages: 'Verfügbare Sprachen',
  by_room_id: 'Nach Raum-ID',
  content_title: 'Titel des Inhalts',
  form_id: 'Formular-ID',
  modal_label: 'Dialogtitel (Text-ID)',
  please_select_a_profit_center: 'Bitte wähle ein Profitcenter aus.',
  print_button_label: 'Beschriftung der Schaltfläche „Drucken“',
  print_tour_sheet: 'Drucken',
  sending_acknowledgement: 'Deine Bestätigung wird gesendet …',
  translate_plugin_error_message:
    'Der Beitrag konnte nicht übersetzt werden. Bitte versuche es erneut.',
  translate_plugin_label: 'Diesen Beitrag übersetzen',
  translate_plugin_loading_message: 'Wird übersetzt …',
  visible_on: 'Sichtbar bei',
};
