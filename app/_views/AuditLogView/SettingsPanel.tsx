import { css } from '@emotion/react';
import { faCheck, faTimes } from '@fortawesome/free-solid-svg-icons';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { DatePicker } from 'app/_components/FormElements/DateTime/DatePicker';
import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { dayjs } from 'app/_helpers/dayjs';
import { useRestoreFocus } from 'app/_helpers/hooks/useRestoreFocus';
import { Translate } from 'app/_translate';
import type { AuditFilters } from 'app/vantor/hooks/auditLog/query/useGetAuditLog';
import { styled, T5 } from 'lib/styling';
import { white } from 'lib/theme/themed';
import { type SyntheticEvent, useState } from 'react';

const pageSizeOptions = [25, 50, 100].map((value) => ({
  value,
  label: <Translate id="audit_rows" extraProps={{ number: value }} />,
}));

const objectOptions = [
  { label: <Translate id="filter_all" />, value: 0 },
  { label: <Translate id="audit_user" />, value: 'user' },
  { label: <Translate id="audit_room" />, value: 'room' },
  { label: <Translate id="audit_folder" />, value: 'folder' },
  { label: <Translate id="audit_form" />, value: 'form' },
  { label: <Translate id="settings_text" />, value: 'settings' },
  { label: <Translate id="audit_unknown" />, value: 'unknown' },
];

/** Drops what filters nothing: empty texts, 0 and a user id that is no number. */
const withoutEmpty = (filters: AuditFilters): AuditFilters =>
  Object.fromEntries(Object.entries(filters).filter(([, value]) => Boolean(value)));

interface SettingsPanelProps {
  filters: AuditFilters;
  onApply: (filters: AuditFilters) => void;
  pageSize: number;
  setPageSize: (pageSize: number) => void;
}

/** The page size, and the filters, which only count once they are applied. */
export function SettingsPanel({ filters, onApply, pageSize, setPageSize }: SettingsPanelProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [edited, setEdited] = useState(filters);
  const change = (changes: AuditFilters) => setEdited({ ...edited, ...changes });
  const chosen = withoutEmpty(edited);
  const hasFilters = Object.keys(chosen).length > 0;
  const buttons = useRestoreFocus(hasFilters);
  const apply = (event: SyntheticEvent) => {
    event.preventDefault();
    onApply(chosen);
  };

  return (
    <Card>
      <T5 as="h2">
        <Translate id="settings" />
      </T5>
      <Select
        label={<Translate id="number_of_rows" />}
        options={pageSizeOptions}
        value={pageSize}
        onChange={({ target }) => setPageSize(Number(target.value))}
      />
      <Checkbox
        inlineLabel
        variant="switch"
        label={<Translate id="show_search_filters" />}
        checked={isOpen}
        onChange={() => setIsOpen(!isOpen)}
      />
      {isOpen && (
        <Form onSubmit={apply}>
          <T5 as="h2">
            <Translate id="search_filters" />
          </T5>
          <Fields>
            <Input
              label={<Translate id="user_id" />}
              inputMode="numeric"
              value={edited.userId ? String(edited.userId) : ''}
              onChange={({ target }) =>
                change({ userId: Number.parseInt(target.value, 10) || null })
              }
            />
            <Input
              label={<Translate id="action" />}
              value={edited.action ?? ''}
              onChange={({ target }) => change({ action: target.value })}
            />
            <Select
              label={<Translate id="option" />}
              options={objectOptions}
              value={edited.object ?? 0}
              onChange={({ target }) =>
                change({ object: (target.value || null) as AuditFilters['object'] })
              }
            />
            <DatePicker
              label={<Translate id="start_time" />}
              value={dayOf(edited.timestampStart)}
              onChange={(date) => change({ timestampStart: dayjs(date).startOf('day').unix() })}
              onClear={() => change({ timestampStart: null })}
            />
            <DatePicker
              label={<Translate id="end_time" />}
              value={dayOf(edited.timestampEnd)}
              onChange={(date) => change({ timestampEnd: dayjs(date).endOf('day').unix() })}
              onClear={() => change({ timestampEnd: null })}
            />
          </Fields>
          <Buttons ref={buttons}>
            {hasFilters && (
              <Action
                secondary
                type="button"
                text={<Translate id="clear_filters" />}
                rightIcon={faTimes}
                onClick={() => {
                  setEdited({});
                  onApply({});
                }}
              />
            )}
            <Action text={<Translate id="apply_filters" />} rightIcon={faCheck} />
          </Buttons>
        </Form>
      )}
    </Card>
  );
}

const dayOf = (seconds?: number | null) => (seconds ? dayjs.unix(seconds) : null);

const column = css`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
  > h2 {
    margin: 0;
  }
`;

const Form = styled.form(column);

const Card = styled.div`
  ${column}
  padding: 1rem;
  border-radius: 0.375rem;
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const Fields = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fit, minmax(min(14rem, 100%), 1fr));
  gap: 0.75rem;
`;

const Buttons = styled.div`
  display: flex;
  flex-wrap: wrap;
  justify-content: flex-end;
  gap: 0.5rem;
`;
