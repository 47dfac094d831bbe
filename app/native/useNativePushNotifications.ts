import { deregisterDevice } from './deregisterDevice';

/** The device's registration for push notifications. */
export const useNativePushNotifications = () => ({ deregisterDevice });
