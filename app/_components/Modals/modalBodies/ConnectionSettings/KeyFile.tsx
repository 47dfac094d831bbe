import { faUpload } from '@fortawesome/free-solid-svg-icons';
import { Container } from 'app/_components/FormElements/Container';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useUniversalDropzone } from 'app/native/useUniversalDropzone';
import type { ConnectionSettings } from 'app/vantor/hooks/settings/query/ExternalSync';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { Button } from 'lib/ui';
import { isObject, isSecretKey, withoutSecrets } from './secrets';

interface KeyFileProps {
  label: string;
  /** The current file, or the part of it to list. */
  content: unknown;
  /** The settings that a new file brings, or undefined if it is of another kind. */
  settingsIn: (file: ConnectionSettings) => ConnectionSettings | undefined;
  onChange: (settings: ConnectionSettings) => void;
}

const MASK = '••••••••';

function shownValue([key, value]: [string, unknown]) {
  if (isSecretKey(key)) return MASK;
  return typeof value === 'string' ? value : JSON.stringify(withoutSecrets({ value }).value);
}

async function readObject(file: File): Promise<ConnectionSettings> {
  try {
    const parsed: unknown = JSON.parse(await file.text());
    return isObject(parsed) ? parsed : {};
  } catch {
    // Not JSON, or unreadable.
    return {};
  }
}

/** Uploads a JSON file with access keys, and lists the current one without its secrets. */
export function KeyFile({ label, content, settingsIn, onChange }: KeyFileProps) {
  const { translate } = useTranslation();
  const { enqueueError } = useErrorSnackbar();
  const take = async ([file]: File[]) => {
    if (!file) return;
    const settings = settingsIn(await readObject(file));
    if (settings) onChange(settings);
    else enqueueError(translate('connection_wrong_file'));
  };
  const { getRootProps, getInputProps, isDragActive } = useUniversalDropzone({
    noKeyboard: true,
    callback: take,
  });
  return (
    <>
      {isObject(content) && (
        <Container label={label}>
          <Table>
            <tbody>
              {Object.entries(content).map((entry) => (
                <tr key={entry[0]}>
                  <th scope="row">{entry[0]}</th>
                  <td>{shownValue(entry)}</td>
                </tr>
              ))}
            </tbody>
          </Table>
        </Container>
      )}
      <div {...getRootProps()}>
        <input {...getInputProps()} />
        <Button
          secondary
          type="button"
          active={isDragActive}
          rightIcon={faUpload}
          text={translate('connection_upload_config')}
        />
      </div>
    </>
  );
}

const Table = styled.table`
  width: 100%;
  border-collapse: collapse;
  color: ${neutral(600)};
  font-size: 0.8125rem;
  line-height: 1.25rem;

  th,
  td {
    padding: 0.25rem 0.5rem;
    text-align: left;
    vertical-align: top;
  }
  th {
    width: 35%;
    overflow-wrap: anywhere;
  }
  td {
    word-break: break-all;
  }
  tr + tr > * {
    border-top: 1px solid ${neutral(200)};
  }
`;
