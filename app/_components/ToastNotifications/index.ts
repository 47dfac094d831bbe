export { DefaultToast } from './DefaultToast';
export { FileUploadToast } from './FileUploadToast';
export { PushNotificationToast } from './PushNotificationToast';
export { SavingToast } from './SavingToast';
export { ToastVariant } from './ToastBox';
export { useErrorSnackbar } from './useErrorSnackbar';
