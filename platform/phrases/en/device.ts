/** Phone app: updates, identity, network. */
export const device = {
  app_id: 'App ID',
  app_info: 'App information',
  app_name: 'App name',
  app_version: 'App version',
  downloading_app_update: 'Downloading and updating your mobile app...',
  launch_app: 'Open the app',
  launch_subtitle: 'Everything in your pocket, with notifications',
  mobile_app_bundle: 'Mobile app package',
  native_update_not_available: 'An update for the app is not currently available.',
  offline_message: 'You are offline. We will carry on as soon as you are connected again.',
  problem_updating_native_app:
    'There was a problem with your app update. Please contact support for help.',
  updates_available: 'Updates available',
};
