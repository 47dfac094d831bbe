import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { PendingInputs, PendingInputsContext } from 'app/_helpers/unsavedWork/pendingInputs';
import type { PluginACL } from 'app/vantor/hooks/plugins/query/PluginACL';
import type { PluginOptions } from 'app/vantor/hooks/plugins/query/PluginOptions';
import type { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { useFetchPlugin } from 'app/vantor/hooks/plugins/query/useAllPlugins';
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  use,
  useMemo,
  useState,
} from 'react';
import { changesOf, DEFAULT_ACL, type Saved, type WorkingCopy, withOption } from './workingCopy';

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
  /** The same for what the form enters by itself, which nobody is asked about on leaving. Stable. */
  fillInOptions: (update: (latest: Options) => Options) => void;
  acl: PluginACL;
  setACL: Dispatch<SetStateAction<PluginACL>>;
  label: string;
  setLabel: (label: string) => void;
  hasChanged: boolean;
  hasACLChanged: boolean;
  save: ReturnType<typeof useEditedRecord<WorkingCopy>>['save'];
  isSaving: boolean;
}

const PluginSettingsContext = createContext<PluginSettingsValue | null>(null);

/** The working copy of the plugin being edited. Name its type to get typed options. */
export function usePluginSettings<Type extends PluginType = PluginType>() {
  const settings = use(PluginSettingsContext);
  if (!settings) throw new Error('Plugin settings must be rendered inside their frame');
  return settings as PluginSettingsValue<PluginOptions<Type>>;
}

interface ProviderProps extends EditedPlugin {
  defaultOptions?: unknown;
  children: ReactNode;
}

const fieldsOf = ({ options, acl, label }: Saved): WorkingCopy => ({
  options: options ?? {},
  acl: acl ?? DEFAULT_ACL,
  label: label ?? '',
});

/** Several forms may be open on a screen, so each has inputs of its own. */
export function PluginSettingsContextProvider(props: ProviderProps) {
  const [inputs] = useState(() => new PendingInputs());
  return (
    <PendingInputsContext value={inputs}>
      <EditedPluginProvider {...props} />
    </PendingInputsContext>
  );
}

function EditedPluginProvider({ defaultOptions, children, ...saved }: ProviderProps) {
  const { type, acl, label } = saved;
  const [pluginId, setPluginId] = useState(saved.pluginId);
  const fetchPlugin = useFetchPlugin();
  const stored = useMemo(
    () => fieldsOf({ options: defaultOptions, acl, label }),
    [defaultOptions, acl, label],
  );
  const { fields, edit, fillIn, save, isEdited, isSaving } = useEditedRecord(stored, {
    name: `plugin ${pluginId ?? `new ${type}`}`,
    editInstead: setPluginId,
    refresh: async () => {
      const newest = pluginId ? await fetchPlugin(pluginId) : undefined;
      return newest && fieldsOf(newest);
    },
  });

  const latest = useLatest({ edit, fillIn });
  const setters = useMemo(() => {
    const updateOptions = (update: (latest: unknown) => unknown) =>
      latest.current.edit(({ options }) => ({ options: update(options) }));
    return {
      updateOptions,
      fillInOptions: (update: (latest: unknown) => unknown) =>
        latest.current.fillIn(({ options }) => ({ options: update(options) })),
      setOption: (change: { name?: string; value: unknown }) =>
        updateOptions((options) => withOption(options, change)),
    };
  }, [latest]);
  const changes = changesOf({ ...saved, options: defaultOptions ?? {} }, fields);
  const value = {
    ...saved,
    pluginId,
    ...fields,
    ...changes,
    hasChanged: changes.hasChanged || isEdited,
    ...setters,
    setACL: (change: SetStateAction<PluginACL>) =>
      edit((latest) => ({ acl: typeof change === 'function' ? change(latest.acl) : change })),
    setLabel: (text: string) => edit({ label: text }),
    save,
    isSaving,
  };
  return <PluginSettingsContext value={value}>{children}</PluginSettingsContext>;
}
