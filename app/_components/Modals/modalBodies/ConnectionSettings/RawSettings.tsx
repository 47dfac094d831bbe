import { useFieldLabel } from 'app/_components/FormElements/FieldLabelContext';
import { useInputProblem } from 'app/_components/FormElements/useInputProblem';
import { type ControlProps, withWrapper } from 'app/_components/FormElements/withWrapper';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { ConnectionSettings } from 'app/vantor/hooks/settings/query/ExternalSync';
import { styled } from 'lib/styling';
import { useRef, useState } from 'react';
import type { SettingsProps } from './SettingsFields';
import { applyTextEdit, isObject, withoutSecrets } from './secrets';

interface RawSettingsProps extends Pick<SettingsProps, 'settings'> {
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

interface TextState {
  /** The settings when the text was first edited. */
  opened: ConnectionSettings;
  /** The last valid text. */
  parsed: ConnectionSettings;
  text: string;
  isInvalid: boolean;
}

function textStateOf(settings: ConnectionSettings): TextState {
  const parsed = withoutSecrets(settings);
  return { opened: settings, parsed, text: JSON.stringify(parsed, null, 2), isInvalid: false };
}

function RawSettingsControl({
  settings,
  onChange,
  keepsRemoved,
  onError,
}: RawSettingsProps & ControlProps) {
  const { translate } = useTranslation();
  // Until the text is edited, it follows the settings.
  const [edit, setEdit] = useState<TextState>();
  const { opened, parsed, text, isInvalid } = edit ?? textStateOf(settings);
  const problem = translate('connection_invalid_json');
  const area = useRef<HTMLTextAreaElement>(null);
  useInputProblem(isInvalid ? problem : '', area);

  const type = (next: string) => {
    const after = parse(next);
    onError?.(after ? null : { message: problem });
    setEdit({ opened, parsed: after ?? parsed, text: next, isInvalid: !after });
    if (after) onChange(applyTextEdit(settings, { opened, before: parsed, after, keepsRemoved }));
  };

  return (
    <Text
      ref={area}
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
    border-color: var(--accent);
    outline: none;
  }
`;
