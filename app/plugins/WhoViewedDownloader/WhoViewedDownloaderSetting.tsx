/*
 * Edits where the download shows, the title of its dialog and, if the scope is limited to a room,
 * that room's id. Values come from the shared plugin settings and each change goes straight back
 * through `setOption`, so the form keeps no state of its own.
 */
import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { Translate, useTranslate } from 'app/_translate';
import { FadingColumn } from '../PluginSettings/FadingColumn';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';
import { WhoViewedScope } from './whoViewedScope';

/**
 * `coversRoom` compares the stored scope with these same values.
 */
const ShowOnPostOptions = [
  { value: WhoViewedScope.all, label: <Translate id="all_posts" /> },
  { value: WhoViewedScope.roomId, label: <Translate id="by_room_id" /> },
];

function WhoViewedDownloaderSetting() {
  const { options, setOption } = usePluginSettings<'WhoViewedDownloader'>();
  // The default has to match the one in `coversRoom`, or the form would show a scope that isn't
  // applied. An unknown stored scope, such as `allPosts`, selects nothing below, just as
  // `coversRoom` then covers no room.
  const scope = options.showOnPost ?? WhoViewedScope.all;
  return (
    <FadingColumn>
      <Select
        inputProps={{ 'aria-label': useTranslate({ id: 'visible_on' }) }}
        options={ShowOnPostOptions}
        value={scope in WhoViewedScope ? scope : ''}
        onChange={({ target }) => setOption({ name: 'showOnPost', value: String(target.value) })}
      />
      <Input
        label={<Translate id="modal_label" />}
        value={options.modalLabel ?? ''}
        onChange={({ target }) => setOption({ name: 'modalLabel', value: target.value })}
      />
      {scope === WhoViewedScope.roomId && (
        <Input
          label={<Translate id="room_id" />}
          value={options.roomId ?? ''}
          onChange={({ target }) => setOption({ name: 'roomId', value: target.value })}
        />
      )}
    </FadingColumn>
  );
}

export default withUpdatePluginSettingsWrapper(WhoViewedDownloaderSetting);
