/*
 * Edits a list of pairs, each joining a query parameter's name to a property of the member. The
 * list lives in the plugin's options, and the rows are drawn from it without state of their own.
 * Each edit, addition or removal builds a new list and stores it whole.
 */
import { faArrowRight, faPlus, faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { Container } from 'app/_components/FormElements/Container';
import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import type { LinkParameter } from 'app/_helpers/pluginLinkUtils';
import { Translate, useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { Button } from 'lib/ui';
import { useRef } from 'react';
import { FrameButton } from '../PluginSettings/actionButtons';
import { FadingColumn } from '../PluginSettings/FadingColumn';
import { usePluginSettings } from '../PluginSettings/PluginSettingsContext';

/**
 * The empty value stands for no choice yet. A newly added row starts with it, so the select shows
 * the prompt.
 */
const userProperties = [
  { value: '', label: <Translate id="link_property_choose" /> },
  { value: 'email', label: <Translate id="email_text" /> },
  { value: 'id', label: <Translate id="link_property_id" /> },
];

/** The query parameters that a link fills from the member's record. */
export function ParameterMapping() {
  const { translate } = useTranslation();
  const { options, setOption } = usePluginSettings<'MenuLink'>();
  const removeLabel = useTranslate({ id: 'remove_link_parameter' });
  const addButton = useRef<HTMLButtonElement>(null);
  const params = options.params ?? [];
  const setParams = (value: LinkParameter[]) => setOption({ name: 'params', value });
  // Copies only the row at `index` and keeps the others as they are. Changing the name in row 1 of
  // three gives a new list in which rows 0 and 2 are the same objects.
  const change = (index: number, changes: Partial<LinkParameter>) =>
    setParams(params.map((param, at) => (at === index ? { ...param, ...changes } : param)));
  // Rows are keyed by index, so removing row 0 of two takes away the elements of row 1 and moves
  // its values up. Focus would then rest on the remove button of another entry, or be lost with
  // the last row, so it goes to the add button, which is always there.
  const remove = (index: number) => {
    setParams(params.filter((_, at) => at !== index));
    addButton.current?.focus();
  };

  return (
    <Container label={translate('link_parameters')}>
      <FadingColumn>
        {params.map(({ name, value }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id, and rows keep no state
          <Row key={index}>
            <Input
              label={translate('link_parameter_name')}
              value={name}
              onChange={({ target }) => change(index, { name: target.value })}
            />
            <Arrow icon={faArrowRight} />
            <Select
              label={translate('link_property')}
              options={userProperties}
              value={value}
              onChange={({ target }) => change(index, { value: String(target.value) })}
            />
            <RemoveButton tertiary aria-label={removeLabel} onClick={() => remove(index)}>
              <Glyph icon={faTrashCan} />
            </RemoveButton>
          </Row>
        ))}
        <AddButton
          width="auto"
          ref={addButton}
          rightIcon={faPlus}
          text={translate('link_parameter_add')}
          onClick={() => setParams([...params, { name: '', value: '' }])}
        />
      </FadingColumn>
    </Container>
  );
}

/**
 * The zero minimum lets the two fields shrink below their content's width, and the fixed last
 * column holds the remove button.
 */
const Row = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr) auto minmax(0, 1fr) 2.5rem;
  align-items: end;
  gap: 0.375rem;
`;

/**
 * The row aligns its items at the bottom; the margin lifts the arrow towards the middle of the
 * inputs, which have their labels above them.
 */
const Arrow = styled(Glyph)`
  margin-bottom: 0.75rem;
  color: ${neutral(500)};
`;

const AddButton = styled(FrameButton)`
  align-self: flex-start;
`;

const RemoveButton = styled(Button)`
  justify-content: center;
  padding: 0;
`;
