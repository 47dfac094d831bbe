export { Translate } from './Translate';
export { withTranslateContextProvider } from './TranslationContext';
export { useTranslate } from './useTranslate';
