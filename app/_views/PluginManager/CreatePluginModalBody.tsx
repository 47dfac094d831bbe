/*
 * Creates a plugin by showing the settings form that belongs to its type. The type is either fixed
 * by the caller or chosen from a list, and a map leads from it to the form component. That form
 * gets the options and callbacks and does the creating itself. A change of type goes through
 * closePlace first, since it discards the form on screen.
 */
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { Select } from 'app/_components/FormElements/Select';
import { DialogName } from 'app/_components/Modals/DialogTitleId';
import { scrollHeight } from 'app/_components/Modals/scrollHeight';
import { PlaceContext } from 'app/_helpers/unsavedWork/places';
import { closePlace } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { pluginTypeToPluginSettingsMaps } from 'app/plugins/PluginSettings/pluginTypeToPluginSettingsMaps';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { Spinner } from 'lib/components/Spinner';
import { styled, T5 } from 'lib/styling';
import { Suspense, use, useState } from 'react';

/** Menu links are created from their own tab. */
const currentlyAllowedPlugins = Object.values(PluginType).filter(
  (type) => pluginTypeToPluginSettingsMaps[type] && type !== PluginType.MenuLink,
);

/**
 * The empty value stands for no choice. It matches no plugin type, so choosing it takes the form
 * away again.
 */
const typeOptions = [
  { value: '', label: <Translate id="nothing_selected" /> },
  ...currentlyAllowedPlugins.map((type) => ({ value: type, label: type })),
];

interface CreatePluginProps {
  /** Without it, the administrator chooses the type. */
  type?: PluginType;
  /**
   * Handed to the form as they are; their shape depends on the plugin type and isn't checked here.
   */
  defaultOptions?: unknown;
  onCreated?: (pluginId: number) => void;
  closeModal: () => void;
}

export default function CreatePluginModalBody({
  type,
  defaultOptions,
  onCreated,
  closeModal,
}: CreatePluginProps) {
  const { translate } = useTranslation();
  // The prop only sets the starting value. A later change of it wouldn't switch the form.
  const [selectedType, setSelectedType] = useState(type);
  const place = use(PlaceContext);
  /** Another type has another form, which would replace what was filled in. */
  const chooseType = (chosen: unknown) => {
    // Turns the select's plain value back into a PluginType; anything not in the list becomes
    // undefined, which shows no form.
    const next = currentlyAllowedPlugins.find((one) => one === chosen);
    // The switch is passed as a callback rather than made here, so the old form stays until
    // closePlace calls it.
    void closePlace(place, () => setSelectedType(next), true);
  };
  // Types from the list have a form, because the list was filtered by this same map. A type fixed
  // by the caller skips that filter, and without an entry the work in progress text is shown.
  const PluginSettingsComponent = selectedType && pluginTypeToPluginSettingsMaps[selectedType];
  // The boundary is keyed by type, so choosing another type mounts a fresh one and a failure in
  // one form doesn't linger over the next. Suspense shows the spinner while a form's code is still
  // loading.
  return (
    <Body>
      <DialogName>
        <Translate id={type === PluginType.MenuLink ? 'new_link' : 'new_plugin'} />
      </DialogName>
      {!type && (
        <Select
          label={<Translate id="select_plugin_type" />}
          options={typeOptions}
          value={selectedType ?? ''}
          onChange={({ target }) => chooseType(target.value)}
        />
      )}
      {selectedType && (
        <FailureBoundary key={selectedType}>
          <Caption>
            <Translate id="settings" />:
          </Caption>
          <Suspense fallback={<Spinner isRelative size={32} />}>
            {PluginSettingsComponent ? (
              <PluginSettingsComponent
                mode="create"
                type={selectedType}
                options={defaultOptions}
                onCreated={onCreated}
                onCancel={closeModal}
              />
            ) : (
              translate('work_in_progress')
            )}
          </Suspense>
        </FailureBoundary>
      )}
    </Body>
  );
}

/** Scrolls below the close button. The padding leaves room for focus rings, which the scroller would clip. */
const Body = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
  margin: 1.75rem -0.375rem -0.375rem;
  padding: 0.375rem;
  width: 37.5rem;
  max-width: calc(100vw - 3rem);
  max-height: ${scrollHeight('10rem')};
  box-sizing: content-box;
  overflow-y: auto;
`;

const Caption = T5.withComponent('div');
