/*
 * Lets an administrator choose a script service and fill in the ids or URL that it needs. The
 * chosen type selects one of the small forms, whose inputs write straight to the shared plugin
 * options. A notice appears if this build has no URL for the chosen service.
 */
import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { InjectableScriptType } from 'app/vantor/hooks/plugins/query/InjectableScriptOptions';
import { CONFIG } from 'lib/config';
import { T7 } from 'lib/styling';
import type { ComponentType } from 'react';
import { FadingColumn } from '../PluginSettings/FadingColumn';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const option = (id: PhraseId, value: InjectableScriptType) => ({
  label: <Translate id={id} />,
  value,
});

const InjectableTypesOptions = [
  option('intercom_chat', 'intercomChat'),
  option('facebook_pixel', 'facebookPixel'),
  option('google_pixel', 'googlePixel'),
  option('ad_taxi', 'adTaxi'),
  option('upscope', 'upscope'),
  option('skyslope', 'skyslope'),
  option('url', 'genericUrl'),
];

interface OptionInputProps {
  name: 'intercomAppId' | 'pixelId' | 'siteId' | 'upscopeId' | 'clientId' | 'url' | 'tagId';
  labelId: PhraseId;
}

/**
 * An unset option shows as an empty string, which keeps the input controlled from the first
 * render.
 */
function OptionInput({ name, labelId }: OptionInputProps) {
  const { options, setOption } = usePluginSettings<'InjectableScript'>();
  return (
    <Input
      label={<Translate id={labelId} />}
      value={options[name] ?? ''}
      onChange={({ target }) => setOption({ name, value: target.value })}
    />
  );
}

const IntercomChatSettings = () => <OptionInput name="intercomAppId" labelId="intercom_app_id" />;
/**
 * Both pixel services keep their id in `pixelId`, so one form serves the two.
 */
const PixelSettings = () => <OptionInput name="pixelId" labelId="pixel_id" />;
const AdTaxiSettings = () => <OptionInput name="siteId" labelId="site_id" />;
const UpscopeSettings = () => <OptionInput name="upscopeId" labelId="upscope_id" />;
const SkyslopeSettings = () => <OptionInput name="clientId" labelId="client_id" />;
const GenericUrlSettings = () => (
  <>
    <OptionInput name="url" labelId="url" />
    <OptionInput name="tagId" labelId="script_tag_id" />
  </>
);
const WIPPlaceholder = () => {
  const { translate } = useTranslation();
  return <T7>{translate('work_in_progress')}</T7>;
};

/**
 * `wip` has a form here but no entry in the select: it is the fallback while no type is chosen.
 */
const SettingTypeMap = new Map<InjectableScriptType, ComponentType>([
  ['intercomChat', IntercomChatSettings],
  ['facebookPixel', PixelSettings],
  ['googlePixel', PixelSettings],
  ['adTaxi', AdTaxiSettings],
  ['upscope', UpscopeSettings],
  ['genericUrl', GenericUrlSettings],
  ['skyslope', SkyslopeSettings],
  ['wip', WIPPlaceholder],
]);

/**
 * Compares against the configured services, so an unset type, or one that is not among their keys,
 * gives false and shows no notice.
 */
const lacksUrl = (type?: InjectableScriptType) =>
  Object.entries(CONFIG.scriptServices).some(([service, url]) => service === type && !url);

function InjectableScriptSettings() {
  const { options, setOption } = usePluginSettings<'InjectableScript'>();
  // An unset or empty type falls back to `wip`. A stored type without a form gives undefined, and
  // then no form is rendered.
  const Settings = SettingTypeMap.get(options.type || 'wip');
  // Looks a type up among the offered ones, in both directions: a stored type that isn't offered
  // shows as an empty choice, and the select's loosely typed value becomes a known type or
  // undefined before it is stored.
  const offered = (type: unknown) => InjectableTypesOptions.find(({ value }) => value === type);
  return (
    <FadingColumn>
      <Select
        label={<Translate id="type" />}
        options={InjectableTypesOptions}
        value={offered(options.type)?.value ?? ''}
        onChange={({ target }) => setOption({ name: 'type', value: offered(target.value)?.value })}
      />
      {Settings && <Settings />}
      {lacksUrl(options.type) && (
        <T7 role="status">
          <Translate id="script_service_not_configured" />
        </T7>
      )}
    </FadingColumn>
  );
}

export default withUpdatePluginSettingsWrapper(InjectableScriptSettings);
