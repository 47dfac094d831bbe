export { type PhraseId, serverPhraseId } from './PhraseId';
export { Translate } from './Translate';
export { withTranslateContextProvider } from './TranslationContext';
export { useTranslate } from './useTranslate';
