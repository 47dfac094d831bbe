export { isNative } from 'lib/bridge';
export { NativeAppVersionManagement } from './NativeAppVersionManagement';
export { useNativeContext } from './NativeContext';
export { nativeUpload } from './nativeUpload';
export { openExternalLink } from './openExternalLink';
export { useNativePushNotifications } from './useNativePushNotifications';
export { writeToLocalAndLaunchFile } from './writeToLocalAndLaunchFile';
