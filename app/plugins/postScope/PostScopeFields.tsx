/*
 * Renders a select for the scope and, for a room or a form, a field for its id. The scope doubles
 * as the name of the option that holds the id: with the form scope, the label comes from
 * `LabelIdMap.formId` and the input is stored as `options.formId`.
 */
import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { PluginPostScope } from 'app/vantor/hooks/plugins/query/pluginForPost';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';

const LabelIdMap = { roomId: 'room_id', formId: 'form_id' } as const;

const Options = [
  { value: PluginPostScope.allPosts, label: <Translate id="all_posts" /> },
  { value: PluginPostScope.roomId, label: <Translate id={LabelIdMap.roomId} /> },
  { value: PluginPostScope.formId, label: <Translate id={LabelIdMap.formId} /> },
];

/** Edits which posts a plugin applies to. `defaultScope` is shown while none is stored. */
export function PostScopeFields({ defaultScope }: { defaultScope?: PluginPostScope }) {
  const { options, setOption } = usePluginSettings<
    'PostLanguageTranslator' | 'PostPrinter' | 'SpecializedExtraAcknowledge'
  >();
  // With `||` instead of `??`, an empty stored type falls back to the default too.
  const stored = options.type || defaultScope;
  // A stored value that isn't among the options gives undefined, so the select shows no choice and
  // the id field stays away.
  const scope = Options.find(({ value }) => value === stored)?.value;
  return (
    <>
      <Select
        label={<Translate id="visible_on" />}
        options={Options}
        value={scope ?? ''}
        onChange={({ target }) => setOption({ name: 'type', value: String(target.value) })}
      />
      {scope && scope !== PluginPostScope.allPosts && (
        <Input
          label={<Translate id={LabelIdMap[scope]} />}
          value={options[scope] ?? 0}
          onChange={({ target }) => setOption({ name: scope, value: target.value })}
        />
      )}
    </>
  );
}
