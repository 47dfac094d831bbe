import {
  type PendingInputs,
  PendingInputsContext,
} from 'app/_components/Post/PostContext/pendingInputs';
import type { PluginACL } from 'app/vantor/hooks/plugins/query/PluginACL';
import type { PluginOptions } from 'app/vantor/hooks/plugins/query/PluginOptions';
import type { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  use,
  useCallback,
  useEffect,
  useState,
} from 'react';
import { changesOf, DEFAULT_ACL, withOption } from './workingCopy';

/** The plugin that a frame edits. A new one has no id, rule or label. */
export interface EditedPlugin {
  pluginId?: number;
  type?: PluginType;
  acl?: PluginACL | null;
  active?: boolean;
  label?: string | null;
}

type OptionChange<Options> =
  | { [Name in keyof Options & string]: { name: Name; value: Options[Name] } }[keyof Options &
      string]
  | { name?: undefined; value: Options };

interface PluginSettingsValue<Options = unknown> extends EditedPlugin {
  options: Options;
  /** Sets one key of the latest options; without `name`, replaces them. Stable. */
  setOption: (change: OptionChange<Options>) => void;
  /** For a change that depends on the latest options, such as a finished upload. Stable. */
  updateOptions: (update: (latest: Options) => Options) => void;
  acl: PluginACL;
  setACL: Dispatch<SetStateAction<PluginACL>>;
  label: string;
  setLabel: (label: string) => void;
  hasChanged: boolean;
  hasACLChanged: boolean;
  /** Parts of the form that are being edited in place. See `useFinishOnSave`. */
  openEdits: Set<() => boolean>;
}

const PluginSettingsContext = createContext<PluginSettingsValue | null>(null);

/** The working copy of the plugin being edited. Name its type to get typed options. */
export function usePluginSettings<Type extends PluginType = PluginType>() {
  const settings = use(PluginSettingsContext);
  if (!settings) throw new Error('Plugin settings must be rendered inside their frame');
  return settings as PluginSettingsValue<PluginOptions<Type>>;
}

/** A save first applies this edit too. `finish` returns false to call the save off. */
export function useFinishOnSave(finish: () => boolean) {
  const { openEdits } = usePluginSettings();
  useEffect(() => {
    openEdits.add(finish);
    return () => void openEdits.delete(finish);
  }, [openEdits, finish]);
}

interface ProviderProps extends EditedPlugin {
  defaultOptions?: unknown;
  children: ReactNode;
}

export function PluginSettingsContextProvider({
  defaultOptions,
  children,
  ...saved
}: ProviderProps) {
  const savedOptions = defaultOptions ?? {};
  const [options, setOptions] = useState<unknown>(savedOptions);
  const [acl, setACL] = useState(saved.acl ?? DEFAULT_ACL);
  const [label, setLabel] = useState(saved.label ?? '');
  const [pendingInputs] = useState<PendingInputs>(() => new Set());
  const [openEdits] = useState(() => new Set<() => boolean>());

  // Compare by content: a refetch returns equal options as a new object and must not drop edits.
  const savedText = JSON.stringify(savedOptions);
  const [prevText, setPrevText] = useState(savedText);
  if (prevText !== savedText) {
    setPrevText(savedText);
    setOptions(savedOptions);
  }

  const setOption = useCallback(
    (change: { name?: string; value: unknown }) =>
      setOptions((latest: unknown) => withOption(latest, change)),
    [],
  );
  const working = { options, acl, label };
  const value = {
    ...saved,
    ...working,
    ...changesOf({ ...saved, options: savedOptions }, working),
    setOption,
    updateOptions: setOptions,
    setACL,
    setLabel,
    openEdits,
  };
  return (
    <PluginSettingsContext value={value}>
      <PendingInputsContext value={pendingInputs}>{children}</PendingInputsContext>
    </PluginSettingsContext>
  );
}
