import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { useEffect } from 'react';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';
import { withUpdatePluginSettingsWrapper } from '../PluginSettings/withUpdatePluginSettingsWrapper';

const CalendarViewOptions = (['month', 'week', 'day', 'list'] as const).map((value) => ({
  value,
  label: <Translate id={value} />,
}));

const locationTypeOptions = [
  { value: 'all', label: <Translate id="all_calendars" /> },
  { value: 'main', label: <Translate id="main_calendar" /> },
  { value: 'room', label: <Translate id="room_calendar" /> },
] as const;

const pick = <Value,>(options: readonly { value: Value }[], chosen: unknown) =>
  options.find(({ value }) => value === chosen)?.value;

function CalendarDefaultViewSettings() {
  const { options, setOption, fillInOptions } = usePluginSettings<'CalendarDefaultView'>();
  const location = options.location ?? 'room';
  const viewType = options.viewType ?? 'list';
  // Store the defaults that the form shows: the calendar itself assumes none.
  useEffect(() => {
    if (!options.location || !options.viewType)
      fillInOptions((latest) => ({ ...latest, location, viewType }));
  }, [options.location, options.viewType, location, viewType, fillInOptions]);
  return (
    <>
      <Select
        padded
        label={<Translate id="default_calendar_view" />}
        options={CalendarViewOptions}
        value={viewType}
        onChange={({ target }) =>
          setOption({ name: 'viewType', value: pick(CalendarViewOptions, target.value) })
        }
      />
      <Select
        padded
        label={<Translate id="which_cal" />}
        options={locationTypeOptions}
        value={location}
        onChange={({ target }) =>
          setOption({ name: 'location', value: pick(locationTypeOptions, target.value) })
        }
      />
      {location === 'room' && (
        <ClearableInput
          label={<Translate id="room_id" />}
          value={options.roomId ?? ''}
          onInputChange={(value) => setOption({ name: 'roomId', value })}
        />
      )}
    </>
  );
}

export default withUpdatePluginSettingsWrapper(CalendarDefaultViewSettings);
