import { faDownload } from '@fortawesome/free-solid-svg-icons';
import { useMailedReport } from 'app/_components/Modals/useMailedReport';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { iconInStyle } from 'lib/icons/iconStyle';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';

const icon = iconInStyle('regular', faDownload);

interface DownloadButtonProps {
  onRequest: (email: string) => unknown;
  /** Without it, the button is only an icon. */
  textId?: PhraseId;
  /** Tertiary otherwise. */
  secondary?: boolean;
}

/** Asks for an address and has a report mailed to it. Build `onRequest` on `useReportRequest`. */
export function DownloadButton({ onRequest, textId, secondary }: DownloadButtonProps) {
  const { translate } = useTranslation();
  const label = translate('email_csv');
  const { openDownloadReport } = useMailedReport();
  return (
    <Button
      secondary={secondary}
      tertiary={!secondary}
      withBorder={Boolean(textId)}
      style={textId && { paddingLeft: '0.75rem' }}
      width="auto"
      rightIcon={icon}
      title={label}
      text={textId && translate(textId)}
      onClick={() => openDownloadReport(onRequest)}
    />
  );
}

/** Puts the button at the right, above a list or its filters. */
export const DownloadRow = styled.div`
  display: flex;
  justify-content: flex-end;
  margin-bottom: 0.5rem;
`;
