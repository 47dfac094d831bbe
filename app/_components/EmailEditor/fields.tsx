import { faAlignCenter, faAlignLeft, faAlignRight } from '@fortawesome/free-solid-svg-icons';
import { ColorPicker } from 'app/_components/ColorPicker/ColorPicker';
import { toColorText } from 'app/_components/ColorPicker/colorValue';
import { Input } from 'app/_components/FormElements/Input';
import type { InputProps } from 'app/_components/FormElements/Input/Input';
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import type { PhraseId } from 'app/_translate/PhraseId';
import { styled } from 'lib/styling';
import { ToolButton, Tools } from './controls';

interface FieldProps {
  label: PhraseId;
  value?: string;
  onChange: (value: string) => void;
}

export const TextField = ({
  label,
  value = '',
  onChange,
  ...input
}: FieldProps & Pick<InputProps, 'multiline' | 'minRows' | 'placeholder'>) => (
  <Input
    {...input}
    label={<Translate id={label} />}
    value={value}
    onChange={({ target }) => onChange(target.value)}
  />
);

export const ColorField = ({ label, value, onChange }: FieldProps) => (
  <ColorPicker
    label={<Translate id={label} />}
    value={value}
    onChange={(color) => onChange(toColorText(color))}
    onClear={() => onChange('')}
  />
);

interface ChoiceFieldProps extends FieldProps {
  choices: readonly string[];
  /** Defaults to the value itself. */
  nameOf?: (choice: string) => string;
}

/** A stored value that is not among the choices is offered too. */
export function ChoiceField({ label, value = '', choices, nameOf, onChange }: ChoiceFieldProps) {
  const options = [...new Set([...choices, value])].map((choice) => ({
    value: choice,
    label: choice ? (nameOf?.(choice) ?? choice) : <Translate id="design_automatic" />,
  }));
  return (
    <Select
      label={<Translate id={label} />}
      options={options}
      value={value}
      onChange={({ target }) => onChange(String(target.value))}
    />
  );
}

const alignments = [
  ['left', 'design_align_left', faAlignLeft],
  ['center', 'design_align_center', faAlignCenter],
  ['right', 'design_align_right', faAlignRight],
] as const;

export const AlignField = ({ value = 'left', onChange }: Omit<FieldProps, 'label'>) => (
  <Tools>
    {alignments.map(([side, label, icon]) => (
      <ToolButton
        key={side}
        label={label}
        icon={icon}
        aria-pressed={side === value}
        onClick={() => onChange(side)}
      />
    ))}
  </Tools>
);

export const Pair = styled.div`
  display: grid;
  grid-template-columns: repeat(2, minmax(0, 1fr));
  gap: 0.5rem;
`;
