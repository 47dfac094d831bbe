/**
 * The phone app's identity, its updates, opening it and being offline. The update texts cover each
 * outcome: running, available, none available and failed. No type ties the ids to the English
 * table, so keep them identical by hand.
 */
export const device = {
  app_id: 'App-ID',
  app_info: 'Über diese App',
  app_name: 'Name der App',
  app_version: 'App-Version',
  downloading_app_update: 'Deine App wird aktualisiert …',
  launch_app: 'App öffnen',
  launch_subtitle: 'Alles dabei, mit Benachrichtigungen',
  mobile_app_bundle: 'Paket der mobilen App',
  native_update_not_available: 'Zurzeit gibt es kein Update für die App.',
  offline_message: 'Du bist offline. Sobald die Verbindung steht, geht es weiter.',
  problem_updating_native_app:
    'Die App konnte nicht aktualisiert werden. Bitte wende dich an den Support.',
  updates_available: 'Update verfügbar',
};
