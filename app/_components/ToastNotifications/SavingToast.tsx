import { useTranslation } from 'app/_translate/TranslationContext';
import { useSavingToast } from './useSavingToast';

interface SavingToastProps {
  message?: string;
  triggerOnCallback?: boolean;
}

/** Blocks the page with a message for as long as it is mounted. */
export function SavingToast({ message, triggerOnCallback = false }: SavingToastProps) {
  const { translate } = useTranslation();
  useSavingToast({ message: message ?? translate('saving'), triggerOnCallback });
  return null;
}
