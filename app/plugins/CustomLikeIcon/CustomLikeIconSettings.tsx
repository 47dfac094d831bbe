import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { useEffect } from 'react';
import { FadingColumn } from '../PluginSettings/FadingColumn';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';
import { DEFAULT_LIKE_ICON } from './likeIconKey';
import { SimpleIconPicker } from './SimpleIconPicker';

const visibilityTypeOptions = [
  { label: <Translate id="select_one" />, value: '' },
  { label: <Translate id="all_rooms" />, value: 'all' },
  { label: <Translate id="room" />, value: 'room' },
] as const;

const offered = (visibility: unknown) =>
  visibilityTypeOptions.find(({ value }) => value === visibility)?.value ?? '';

function CustomLikeIconSettings() {
  const { options, setOption, fillInOptions } = usePluginSettings<'CustomLikeIcon'>();
  const { faIcon = DEFAULT_LIKE_ICON, visibility, roomId = '' } = options;
  useEffect(() => {
    if (visibility === undefined) fillInOptions((latest) => ({ ...latest, visibility: 'all' }));
  }, [visibility, fillInOptions]);

  return (
    <FadingColumn>
      <SimpleIconPicker
        selectedIcon={faIcon}
        onSelect={(value) => setOption({ name: 'faIcon', value })}
      />
      <Select
        label={<Translate id="which_rooms" />}
        options={visibilityTypeOptions}
        value={offered(visibility)}
        onChange={({ target }) => setOption({ name: 'visibility', value: offered(target.value) })}
      />
      {visibility === 'room' && (
        <Input
          label={<Translate id="room_id" />}
          value={roomId}
          onChange={({ target }) => setOption({ name: 'roomId', value: target.value })}
        />
      )}
    </FadingColumn>
  );
}

export default withUpdatePluginSettingsWrapper(CustomLikeIconSettings);
