import Fade from '@mui/material/Fade';
import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { Select } from 'app/_components/FormElements/Select';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Translate, useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Section';
import { GroupSortBy, GroupTypeFilter } from 'app/vantor/hooks/groups/query/useGroups';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { useId, useState } from 'react';
import { useGroupMappingContext } from './GroupMappingContext';
import { ALL_TYPES, toggleType } from './groupFilter';
import { sortOptions } from './sortOptions';

const FADE_DURATION = 350;

/** The list's filters, and the button that creates a group. */
export function FilterCreate() {
  const { filter, set } = useGroupMappingContext();
  const { openModal } = useModal();
  const [showsMore, setShowsMore] = useState(false);
  const searchLabel = useTranslate({ id: 'filter_groups' });
  const create = () =>
    openModal(
      ModalType.createEditGroup,
      { title: <Translate id="create_group" />, width: '25.5rem', permanent: 'form' },
      {},
    );
  return (
    <>
      <StyledLabel label={<Translate id="group_management_list_label" />} />
      <DebouncedClearableInput
        searchLabel={searchLabel}
        value={filter.searchValue}
        onChange={set.searchValue}
      />
      <Checkbox
        inlineLabel
        noBorder
        variant={CheckboxVariant.switch}
        label={<Translate id="show_additional_filters" />}
        checked={showsMore}
        onChange={({ target }) => setShowsMore(target.checked)}
      />
      {showsMore && (
        <Fade in timeout={FADE_DURATION}>
          <div>
            <MoreFilters />
          </div>
        </Fade>
      )}
      <CreateButton center onClick={create} text={<Translate id="create_group" />} />
      <HorizontalLine />
    </>
  );
}

function MoreFilters() {
  const { translate } = useTranslation();
  const { filter, set } = useGroupMappingContext();
  const { sortBy = GroupSortBy.groupIdDesc, groupTypes } = filter;
  const typesLabel = useId();
  const isTicked = (type: GroupTypeFilter) =>
    type === GroupTypeFilter.all
      ? groupTypes.length === ALL_TYPES.length
      : groupTypes.includes(type);
  return (
    <>
      <Select
        marginTop
        label={<Translate id="sort_by" />}
        options={sortOptions}
        value={sortBy}
        onChange={({ target }) =>
          set.sortBy(sortOptions.find(({ value }) => value === target.value)?.value)
        }
      />
      <TypesLabel id={typesLabel}>{translate('groups_by_type')}</TypesLabel>
      <Types role="group" aria-labelledby={typesLabel}>
        {Object.values(GroupTypeFilter).map((type) => (
          <Checkbox
            key={type}
            inlineLabel
            fullWidth={false}
            label={<Translate id={type} />}
            checked={isTicked(type)}
            onChange={() => set.groupTypes(toggleType(groupTypes, type))}
          />
        ))}
      </Types>
    </>
  );
}

const TypesLabel = styled(T6.withComponent('div'))`
  margin: 0.5rem 0.25rem 0.25rem;
`;

const Types = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0.5rem;
`;

const CreateButton = styled(Button)`
  margin-top: 0.75rem;
`;
