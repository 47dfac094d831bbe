import { useTranslation } from './TranslationContext';
import type { TranslateOptions } from './translator';

interface TranslateArguments {
  id: string;
  defaultText?: string;
  extraProps?: TranslateOptions;
}

/** A phrase as plain text, for attributes, placeholders and toasts. */
export function useTranslate({ id, defaultText, extraProps }: TranslateArguments): string {
  const { translate } = useTranslation();
  return translate(id, { ...(defaultText === undefined ? {} : { _: defaultText }), ...extraProps });
}
