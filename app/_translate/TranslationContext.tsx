import { ostel } from 'lib/ostel';
import { useSettings } from 'lib/ui';
import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useMemo,
  useState,
} from 'react';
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

/** Legacy code and framed pages look phrases up through the global object. */
function publishLegacyLookup(translate: TranslateFunction) {
  ostel().___ = {
    t: (id: string, options?: TranslateOptions) => {
      console.warn('OSTEL.___.t is a legacy function');
      return translate(id, options);
    },
  };
}

export function TranslationContextProvider({ children }: { children: ReactNode }) {
  const { settings } = useSettings();
  const [mode, setMode] = useState<ModeType>('view');
  const translate = useMemo(() => {
    const lookup = createTranslator(settings.languageMap, settings.userLanguageCode);
    publishLegacyLookup(lookup);
    return lookup;
  }, [settings]);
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
