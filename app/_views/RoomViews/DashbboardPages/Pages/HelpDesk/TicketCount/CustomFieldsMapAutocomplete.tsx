import { faTimes } from '@fortawesome/free-solid-svg-icons';
import { AutoComplete } from 'app/_components/FormElements/AutoComplete/AutoComplete';
import { Sortable, type SortableRefs } from 'app/_components/Sortable/Sortable';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchEntityType } from 'app/types';
import type { HelpDeskField } from 'app/vantor/hooks/dashboards/query/helpDeskFieldSettings';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { useMemo } from 'react';
import { StaticList } from '../../shared/StaticList';
import { BlockLabel, Blocks } from './CountBlock';

const getValueSearchEntity = ({ value: { name, label, options } }: { value: HelpDeskField }) =>
  ({
    __typename: 'SearchEntity',
    id: `value-${name}`,
    type: SearchEntityType.unknown,
    label,
    typeSpecificProps: { name, options },
  }) satisfies SearchEntity;

const useEntities = (fields: HelpDeskField[]) =>
  useMemo(() => fields.map((value) => getValueSearchEntity({ value })), [fields]);

interface ChooserProps {
  availableOptions: HelpDeskField[];
  value: HelpDeskField[];
  onChange: (fields: HelpDeskField[]) => void;
}

/** The chosen fields as sortable cards, and a picker for the others. */
export function CustomFieldsMapAutocomplete({ availableOptions, value, onChange }: ChooserProps) {
  const options = useEntities(availableOptions);
  const chosen = useEntities(value);
  const choose = (entities: SearchEntity[]) =>
    onChange(
      entities.flatMap(
        ({ typeSpecificProps }) =>
          availableOptions.find(({ name }) => name === typeSpecificProps?.name) ?? [],
      ),
    );
  return (
    <>
      <Blocks>
        <Sortable items={chosen} getLabel={({ label }) => label} onSort={choose}>
          {(field, refs) => (
            <TicketCountMapPlaceholder
              label={field.label}
              options={field.typeSpecificProps.options}
              refs={refs}
              onRemove={() => choose(chosen.filter((other) => other !== field))}
            />
          )}
        </Sortable>
      </Blocks>
      <AutoComplete
        multiple
        hideSelected
        label={<Translate id="custom_fields_map_autocomplete_label" />}
        options={options}
        value={chosen}
        onStateChange={choose}
      />
    </>
  );
}

interface PlaceholderProps {
  label: string;
  options: string[];
  refs: SortableRefs;
  onRemove: () => void;
}

/** A preview of a field's block, without counts. */
function TicketCountMapPlaceholder({ label, options, refs, onRemove }: PlaceholderProps) {
  const { translate } = useTranslation();
  const rows = options.map((value) => ({ id: value, name: value, count: '-' }));
  return (
    <Card ref={refs.ref} role="group" aria-label={label}>
      <BlockLabel>{label}</BlockLabel>
      <StaticList options={rows} type="closed" />
      <Remove
        icon={faTimes}
        size={1.5}
        title={`${translate('remove')}: ${label}`}
        onClick={onRemove}
      />
    </Card>
  );
}

const Card = styled.div`
  position: relative;
  margin: 0.5rem 0;
  padding: 0.5rem;
  border: 0.125rem dashed ${neutral(300)};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  cursor: grab;
  user-select: none;
  &:hover {
    border-style: solid;
  }
  @media (hover: hover) {
    &:not(:hover, :focus-within) > button {
      opacity: 0;
    }
  }
`;

const Remove = styled(Icon)`
  position: absolute;
  top: -0.625rem;
  right: -0.5rem;
  border-radius: 50%;
  background: ${neutral(600)};
  color: ${({ theme }) => theme.color.white};
  font-size: 0.75rem;
  transition: opacity 0.25s;
`;
