import Fade from '@mui/material/Fade';
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { DatePicker } from 'app/_components/FormElements/DateTime/DatePicker';
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { SearchType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import type { ReactNode } from 'react';
import type { FilterValue } from '../SearchContext/searchState';
import { useSearchViewContextState } from '../SearchViewContext/SearchViewContext';
import type { AdditionalFilter } from '../SearchViewContext/searchForms';
import { SideBySide } from '../searchFields/FieldGroup';
import { dayOf, formatDay, idsOf } from '../searchFields/filterValues';
import { usePickedEntities, useRestorePicks } from '../searchFields/usePickedEntities';
import { Stack } from './Stack';

const FADE_DURATION = 350;

/** The switch turns off only what is listed in `additionalFilters`, so nothing else is set here. */
function useAdditionalFilters() {
  const { activeFields, onFieldChange } = useSearchViewContextState();
  return {
    filterOf: (name: AdditionalFilter) => activeFields.get(name),
    change: (name: AdditionalFilter, value: FilterValue) => onFieldChange({ name, value }),
  };
}

/** The filters that apply to every form, behind a switch. */
export function AdditionalFilterOptions() {
  const { showMoreOptions, onShowMoreOptions } = useSearchViewContextState();
  const { filterOf, change } = useAdditionalFilters();
  return (
    <>
      <Checkbox
        inlineLabel
        noBorder
        variant={CheckboxVariant.switch}
        label={<Translate id="additional_filter_options" />}
        checked={showMoreOptions}
        onChange={onShowMoreOptions}
      />
      {showMoreOptions && (
        <Fade in timeout={FADE_DURATION}>
          <Stack>
            <AttachmentFilter />
            <MemberFilter />
            <RoomFilter />
            <DateRangeFilter />
            <Checkbox
              inlineLabel
              label={<Translate id="include_archived_content" />}
              checked={Boolean(filterOf('adv_include_archived'))}
              onChange={({ target }) => change('adv_include_archived', target.checked)}
            />
          </Stack>
        </Fade>
      )}
    </>
  );
}

const ANY_ATTACHMENT = 0;
const attachmentKinds: { value: AdditionalFilter; label: ReactNode }[] = [
  { value: 'adv_has_file', label: <Translate id="files" /> },
  { value: 'adv_has_image', label: <Translate id="images" /> },
  { value: 'adv_has_video', label: <Translate id="video" /> },
];

function AttachmentFilter() {
  const { filterOf, change } = useAdditionalFilters();
  const chosen = attachmentKinds.find(({ value }) => filterOf(value));
  return (
    <Select
      label={<Translate id="attachments" />}
      options={[
        { value: ANY_ATTACHMENT, label: <Translate id="dont_filter_by_attachments" /> },
        ...attachmentKinds,
      ]}
      value={chosen?.value ?? ANY_ATTACHMENT}
      onChange={({ target }) => {
        for (const { value: name } of attachmentKinds) {
          change(name, name === target.value ? 1 : 0);
        }
      }}
    />
  );
}

function usePickerFilter(name: AdditionalFilter) {
  const { filterOf, change: changeFilter } = useAdditionalFilters();
  const search = useSearchViewContextState();
  const [picked, setPicked] = usePickedEntities(name, search);
  const change = (entities: SearchEntity[]) => {
    changeFilter(name, idsOf(entities).join());
    setPicked(entities);
  };
  return { picked, setPicked, change, ids: String(filterOf(name) || '') };
}

function MemberFilter() {
  const { picked, setPicked, change, ids } = usePickerFilter('adv_members');
  useRestorePicks({ type: 'user' }, picked.length ? '' : ids, setPicked);
  return (
    <AsyncSearchAutoComplete
      type={SearchType.user}
      label={<Translate id="search_from_member" />}
      value={picked}
      onStateChange={change}
    />
  );
}

function RoomFilter() {
  const { picked, setPicked, change, ids } = usePickerFilter('adv_loops');
  useRestorePicks({ type: 'room' }, picked.length ? '' : ids, setPicked);
  return (
    <AsyncSearchAutoComplete
      multiple
      type={SearchType.room}
      label={<Translate id="rooms" />}
      value={picked}
      onStateChange={change}
    />
  );
}

function DateRangeFilter() {
  const { filterOf, change } = useAdditionalFilters();
  const bind = (name: AdditionalFilter) => ({
    value: dayOf(filterOf(name)),
    onChange: (date: Date) => change(name, formatDay(date)),
    onClear: () => change(name, ''),
  });
  return (
    <SideBySide>
      <DatePicker label={<Translate id="from" />} {...bind('adv_start')} />
      <DatePicker label={<Translate id="to" />} {...bind('adv_end')} />
    </SideBySide>
  );
}
