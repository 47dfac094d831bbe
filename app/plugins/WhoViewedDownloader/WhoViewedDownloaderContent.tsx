/*
 * Renders an icon button that opens the report dialog. The dialog gets a callback rather than a
 * result: the request for the post's readers goes out once it is called with an email address.
 */
import { faDownload } from '@fortawesome/free-solid-svg-icons';
import { useMailedReport } from 'app/_components/Modals/useMailedReport';
import { Translate, useTranslate } from 'app/_translate';
import { serverPhraseId } from 'app/_translate/PhraseId';
import { WidgetButton } from 'app/_views/PostViews/PostFooter/widgetParts';
import { useMultiAppWhoViewed } from 'app/vantor/hooks/posts/query/useMultiAppWhoViewed';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';

interface DownloadProps {
  postId: number;
  /** The phrase id of the dialog's title. */
  modalLabel?: string;
}

export default function WhoViewedDownloaderContent({ postId, modalLabel }: DownloadProps) {
  const { getMultiAppWhoViewed } = useMultiAppWhoViewed();
  const { openDownloadReport } = useMailedReport();
  // The button contains only an icon, so this phrase, set as its title, is what names it.
  const label = useTranslate({ id: 'download_who_viewed' });
  // Without a label, or with an empty one, the second argument is falsy and carries no title. The
  // label comes from the plugin's options at run time, so `serverPhraseId` has to turn it into a
  // phrase id.
  const open = () =>
    openDownloadReport(
      (email) => getMultiAppWhoViewed({ postId, email }),
      modalLabel && <Translate id={serverPhraseId(modalLabel)} />,
    );
  return (
    <DownloadButton type="button" title={label} onClick={open}>
      <Glyph icon={faDownload} />
    </DownloadButton>
  );
}

const DownloadButton = styled(WidgetButton)`
  color: ${brandTextColor('primary')};
  font-size: 1rem;
`;
