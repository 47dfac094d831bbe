export { nativeUpload } from 'app/_helpers/nativeUpload';
export { isNative } from 'lib/bridge';
export { NativeAppVersionManagement } from './NativeAppVersionManagement';
export { useNativeContext } from './NativeContext';
export { useNativePushNotifications } from './notifications/useNativePushNotifications';
export { openExternalLink } from './openExternalLink';
export { writeToLocalAndLaunchFile } from './writeToLocalAndLaunchFile';
