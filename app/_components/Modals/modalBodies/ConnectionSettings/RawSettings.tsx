import { useFieldLabel } from 'app/_components/FormElements/FieldLabelContext';
import { type ControlProps, withWrapper } from 'app/_components/FormElements/withWrapper';
import type { ConnectionSettings } from 'app/vantor/hooks/settings/query/ExternalSync';
import { styled } from 'lib/styling';
import { useState } from 'react';
import type { SettingsProps } from './SettingsFields';
import { applyTextEdit, isObject, withoutSecrets } from './secrets';

interface RawSettingsProps extends Omit<SettingsProps, 'onChange'> {
  /** Called with all settings, secrets included, whenever the text is valid. */
  onChange: (settings: ConnectionSettings) => void;
  /** A key removed from the text keeps the value that it had when the form opened. */
  keepsRemoved?: boolean;
}

function parse(text: string) {
  try {
    const value: unknown = JSON.parse(text);
    return isObject(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

function RawSettingsControl({
  settings,
  onChange,
  keepsRemoved,
  onError,
}: RawSettingsProps & ControlProps) {
  const [opened] = useState(settings);
  const [parsed, setParsed] = useState(() => withoutSecrets(settings));
  const [text, setText] = useState(() => JSON.stringify(parsed, null, 2));

  const type = (next: string) => {
    setText(next);
    const after = parse(next);
    onError?.(after ? null : { message: 'Invalid JSON for settings' });
    if (!after) return;
    setParsed(after);
    onChange(applyTextEdit(settings, { opened, before: parsed, after, keepsRemoved }));
  };

  return (
    <Text
      aria-labelledby={useFieldLabel()}
      spellCheck={false}
      autoCapitalize="off"
      value={text}
      onChange={({ target }) => type(target.value)}
    />
  );
}

/** The settings of a custom kind as JSON text. Secrets are left out and kept. */
export const RawSettings = withWrapper(RawSettingsControl);

const Text = styled.textarea`
  display: block;
  box-sizing: border-box;
  width: 100%;
  height: 15rem;
  padding: 0.5rem;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  color: ${({ theme }) => theme.color.neutral[600]};
  font: 0.8125rem / 1.25rem 'Source Code Pro', monospace;
  resize: vertical;

  &:focus {
    border-color: ${({ theme }) => theme.color.primary};
    outline: none;
  }
`;
