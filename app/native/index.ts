export { isNative } from 'lib/bridge';
export { NativeAppVersionManagement } from './NativeAppVersionManagement';
export { useNativeContext } from './NativeContext';
export { nativeUpload } from './nativeUpload';
export { useNativePushNotifications } from './notifications/useNativePushNotifications';
export { openExternalLink } from './openExternalLink';
export { writeToLocalAndLaunchFile } from './writeToLocalAndLaunchFile';
