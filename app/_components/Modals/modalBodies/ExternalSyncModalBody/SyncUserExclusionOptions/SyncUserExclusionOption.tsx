import { faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { Label } from 'app/_components/FormElements/Label';
import { Select } from 'app/_components/FormElements/Select';
import { type PhraseId, Translate, useTranslate } from 'app/_translate';
import type { SyncUserExclusionOption as Rule } from 'app/vantor/hooks/settings/query/ExternalSync';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { FixedText, Row } from '../rowList';

const EMAIL = 'email';
const EXACT_MATCH = 'Exact Match';

const matchTypes: Record<string, PhraseId> = {
  [EXACT_MATCH]: 'match_exact',
  'Substring Match': 'match_substring',
  'Regular Expression': 'match_expression',
};

const typeOptions = [
  { value: '', label: <Translate id="select_type" /> },
  { value: 'User Name', label: <Translate id="exclude_by_name" /> },
  { value: EMAIL, label: <Translate id="email_heading" /> },
];

const matchTypeOptions = [
  { value: '', label: <Translate id="select_match_type" /> },
  ...Object.entries(matchTypes).map(([value, id]) => ({ value, label: <Translate id={id} /> })),
];

interface SyncUserExclusionOptionProps {
  option: Rule;
  onRemove: () => void;
  onUpdate: (changed: Partial<Rule>) => void;
  /** Highlights the row. */
  isInvalid: boolean;
}

/** Leaves out the directory users whose name or address matches a rule. */
export function SyncUserExclusionOption({
  option: { type, matchType, rule },
  onRemove,
  onUpdate,
  isInvalid,
}: SyncUserExclusionOptionProps) {
  const remove = useTranslate({ id: 'remove' });
  const matchTypeId = matchTypes[matchType];
  const matchTypeLabel = <Translate id="match_type" />;
  return (
    <RuleRow isIncomplete={isInvalid}>
      <Select
        label={<Translate id="type" />}
        options={typeOptions}
        value={type}
        onChange={({ target }) => onUpdate({ type: String(target.value), matchType: EXACT_MATCH })}
      />
      {type === EMAIL ? (
        <div>
          <Label>{matchTypeLabel}</Label>
          <FixedText>{matchTypeId ? <Translate id={matchTypeId} /> : matchType}</FixedText>
        </div>
      ) : (
        <Select
          label={matchTypeLabel}
          options={matchTypeOptions}
          value={matchType}
          onChange={({ target }) => onUpdate({ matchType: String(target.value) })}
        />
      )}
      <Input
        label={<Translate id="rule" />}
        value={rule}
        onChange={({ target }) => onUpdate({ rule: target.value })}
      />
      <Icon icon={faTrashCan} title={remove} onClick={onRemove} />
    </RuleRow>
  );
}

const RuleRow = styled(Row)`
  grid-template-columns: repeat(3, minmax(0, 1fr)) 2.5rem;

  ${({ isIncomplete, theme }) =>
    isIncomplete && {
      background: theme.color.primary,
      color: theme.color.primaryText,
      label: { color: theme.color.primaryText },
    }}
`;
