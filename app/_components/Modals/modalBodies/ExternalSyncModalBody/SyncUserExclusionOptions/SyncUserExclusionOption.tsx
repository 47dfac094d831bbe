import { faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { Label } from 'app/_components/FormElements/Label';
import { Select } from 'app/_components/FormElements/Select';
import { Translate, useTranslate } from 'app/_translate';
import type { SyncUserExclusionOption as Rule } from 'app/vantor/hooks/settings/query/ExternalSync';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { FixedText, Row } from '../rowList';

const EMAIL = 'email';
const EXACT_MATCH = 'Exact Match';

const typeOptions = [
  { value: '', label: 'Select type' },
  { value: 'User Name', label: 'User Name' },
  { value: EMAIL, label: 'Email' },
];

const matchTypeOptions = [
  { value: '', label: 'Select match type' },
  ...[EXACT_MATCH, 'Substring Match', 'Regular Expression'].map((value) => ({
    value,
    label: value,
  })),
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
          <FixedText>{matchType}</FixedText>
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
