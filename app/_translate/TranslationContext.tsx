import { ostel } from 'lib/ostel';
import { localeOf } from 'lib/phrases';
import { useSettings } from 'lib/ui';
import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { serverPhraseId } from './PhraseId';
import { createTranslator, type TranslateFunction, type TranslateOptions } from './translator';

type ModeType = 'view' | 'edit';

interface TranslationContextValue {
  translate: TranslateFunction;
  mode: ModeType;
  setMode: (mode: ModeType) => void;
}

const TranslationContext = createContext<TranslationContextValue>({
  translate: () => {
    console.warn('You need to have this this component enclosed in TranslationContextProvider.');
    return '';
  },
  mode: 'view',
  setMode: () => {},
});

/** Legacy code and iframes look up phrases through the global object. */
function publishLegacyLookup(translate: TranslateFunction) {
  ostel().___ = {
    t: (id: string, options?: TranslateOptions) => {
      console.warn('OSTEL.___.t is a legacy function');
      return translate(serverPhraseId(id), options);
    },
  };
}

/** Provides `translate` for the member's language, from the server's phrases and our own. */
export function TranslationContextProvider({ children }: { children: ReactNode }) {
  const { settings } = useSettings();
  const { languageMap, ownPhrases } = settings;
  const [mode, setMode] = useState<ModeType>('view');

  const locale = localeOf(settings);
  const translate = useMemo(
    () => createTranslator(languageMap, ownPhrases, locale),
    [languageMap, ownPhrases, locale],
  );
  useLayoutEffect(() => publishLegacyLookup(translate), [translate]);

  const value = useMemo(() => ({ translate, mode, setMode }), [translate, mode]);
  return <TranslationContext value={value}>{children}</TranslationContext>;
}

export const useTranslation = () => useContext(TranslationContext);

export function withTranslateContextProvider<P extends object>(Component: ComponentType<P>) {
  return function WithTranslation(props: P) {
    return (
      <TranslationContextProvider>
        <Component {...props} />
      </TranslationContextProvider>
    );
  };
}
