/*
 * Renders the row of buttons beside a file: PDF preview, sharing, video statistics and download.
 * Which of them appear depends on both the flags from the owner and the kind of file, as read from
 * the saved attachment and its details. Links open through the native-aware helper, while sharing
 * is left to the owner's `onEmbed`.
 */
import { faChartBar, faDownload, faShare } from '@fortawesome/free-solid-svg-icons';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { getMainDomain } from 'app/_helpers/auth/utils';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { openExternalLink } from 'app/native/openExternalLink';
import type { Attachment } from 'app/vantor/hooks/posts/KnownPost';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { fileDetails } from '../FileItem';
import { fileKind, isPdf } from './fileKind';
import { PdfPreviewButton } from './PdfPreviewButton';

interface FileActionsProps {
  saved: Attachment;
  showDownload?: boolean;
  showEmbed?: boolean;
  showViewReport?: boolean;
  onEmbed: () => void;
}

/**
 * Images use this id with "-image" appended, so that the wrapper can tell their download button
 * from that of other files.
 */
const DOWNLOAD_BUTTON = 'file-preview-download-button';

/** What readers can do with a file. */
export function FileActions({
  saved,
  showDownload = true,
  showEmbed = false,
  showViewReport = false,
  onEmbed,
}: FileActionsProps) {
  const { dlUrl, pdfPreviewUrl } = fileDetails(saved);
  const { isImage, isVideo, imageUrl, videoUrl } = fileKind(saved);
  const { enqueueError } = useErrorSnackbar();
  const { translate } = useTranslation();
  // Applies to files that aren't images; for those, the button's title is chosen further down.
  const fileLabel = isVideo ? 'download_original_video' : 'download_file';
  // There may be several files.
  const labelOf = (id: PhraseId) => `${translate(id)}: ${saved.name}`;

  // Goes by the preview URLs, not by the file's type: a file with neither an image nor a video URL
  // counts as a document.
  const isDocument = !imageUrl && !videoUrl;
  // A converted PDF comes first. A file that is itself a PDF can fall back on its own URL; for
  // other documents this stays undefined and no preview button is shown.
  const pdfUrl = pdfPreviewUrl || (isPdf(saved) ? saved.url : undefined);
  const download = () => {
    // `||` also skips an empty `dlUrl`. If both URLs are missing or empty, the reader gets an
    // error message instead of a dead click.
    const url = dlUrl || saved.url;
    if (url) openExternalLink(url);
    else enqueueError(translate('attachment_not_downloadable'));
  };
  // The statistics are addressed by the attachment's id on the main domain, so the button needs no
  // URL from the file's details.
  const openReport = () =>
    openExternalLink(`${getMainDomain()}/csv_of_analytics/0/videos/${saved.id}`);

  return (
    <Row>
      {isDocument && pdfUrl && <PdfPreviewButton url={pdfUrl} name={saved.name} />}
      {showEmbed && <Icon icon={faShare} title={labelOf('share_video')} onClick={onEmbed} />}
      {showViewReport && videoUrl && (
        <ShowHideWrapper id="file-preview-show-video-stats">
          <Icon icon={faChartBar} title={labelOf('download_video_stats')} onClick={openReport} />
        </ShowHideWrapper>
      )}
      {showDownload && (
        <ShowHideWrapper id={isImage ? `${DOWNLOAD_BUTTON}-image` : DOWNLOAD_BUTTON}>
          <Icon
            icon={faDownload}
            title={labelOf(isImage ? 'download_image' : fileLabel)}
            onClick={download}
          />
        </ShowHideWrapper>
      )}
    </Row>
  );
}

/**
 * The icons take their grey from the theme through this colour.
 */
const Row = styled.div`
  display: flex;
  color: ${({ theme }) => theme.color.neutral[500]};
`;
