import { useSavingToast } from './useSavingToast';

interface SavingToastProps {
  message?: string;
  triggerOnCallback?: boolean;
}

/** Blocks the page with a message for as long as it is mounted. */
export function SavingToast({
  message = 'Saving...',
  triggerOnCallback = false,
}: SavingToastProps) {
  useSavingToast({ message, triggerOnCallback });
  return null;
}
