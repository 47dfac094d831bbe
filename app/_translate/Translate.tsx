import type { PhraseId } from './PhraseId';
import { useTranslation } from './TranslationContext';
import type { TranslateOptions } from './translator';

interface TranslateProps {
  id: PhraseId;
  defaultText?: string;
  extraProps?: TranslateOptions;
}

/** A phrase as an element. */
export function Translate({ id, defaultText = '', extraProps = {} }: TranslateProps) {
  const { translate } = useTranslation();
  return <span className="translate">{translate(id, { _: defaultText, ...extraProps })}</span>;
}
