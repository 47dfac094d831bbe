import type { PhraseId } from './PhraseId';
import { useTranslation } from './TranslationContext';
import type { TranslateOptions } from './translator';

interface TranslateArguments {
  id: PhraseId;
  defaultText?: string;
  extraProps?: TranslateOptions;
}

/** A phrase as plain text, for attributes, placeholders and toasts. */
export const useTranslate = ({ id, defaultText, extraProps }: TranslateArguments): string =>
  useTranslation().translate(id, { _: defaultText, ...extraProps });
