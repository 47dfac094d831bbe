import { faFileArchive, faPaperclip } from '@fortawesome/free-solid-svg-icons';
import { MountWhenSeen } from 'app/_components/MountWhenSeen';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { openExternalLink } from 'app/native/openExternalLink';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { useState } from 'react';
import { type FileItem, fileDetails } from './FileItem';
import { type CardOptions, FilePreviewViewMode } from './FilePreview/FilePreviewViewMode';
import { FileStandIn } from './FilePreview/FileStandIn';
import { ScormPreviewViewMode } from './FilePreview/ScormPreviewViewMode';
import { ShowInlineCheckbox } from './ShowInlineCheckbox';

/** So many cards are mounted at once. */
const FIRST_CARDS = 20;

/**
 * The inherited card options are passed on unchanged to each ordinary file's card.
 */
interface FileAttachmentsViewModeProps extends CardOptions {
  fileItems?: FileItem[];
  showTopSummary?: boolean;
  /** Builds the URL of an archive with all the files. */
  attachmentDownloadUrl?: () => string;
}

/** A read-only list of attachments. Inline images are listed only on demand. */
export function FileAttachmentsViewMode({
  fileItems = [],
  showTopSummary,
  attachmentDownloadUrl,
  ...options
}: FileAttachmentsViewModeProps) {
  const [isInlineShown, setInlineShown] = useState(false);
  // Drafts stay hidden even when inline images are shown. With one plain file, one inline image
  // and one draft, the count is 1 and there is no archive button; ticking the checkbox makes it 2,
  // and the button appears if a URL builder was given.
  const shown = fileItems.filter(({ saved }) => !saved.draft && (isInlineShown || !saved.inline));
  // Looks at the unfiltered list: if it used `shown`, the checkbox could never appear while the
  // inline images are hidden.
  const hasInline = fileItems.some(({ saved }) => saved.inline);
  // The index counts all shown items, course packages included, so positions 0 to 19 are mounted
  // at once and the rest when seen, unless required.
  return (
    <>
      {hasInline && <ShowInlineCheckbox checked={isInlineShown} onChange={setInlineShown} />}
      {showTopSummary && shown.length > 0 && (
        <Summary>
          <Icon icon={faPaperclip} />
          <T6>
            <Translate id="attachments_count" extraProps={{ smart_count: shown.length }} />{' '}
            {isInlineShown && <Translate id="attachments_inline_included" />}
          </T6>
          {attachmentDownloadUrl !== undefined && shown.length > 1 && (
            <ArchiveButton getUrl={attachmentDownloadUrl} />
          )}
        </Summary>
      )}
      {shown.map((item, index) =>
        fileDetails(item.saved).scormManifestLocation ? (
          <ScormPreviewViewMode key={item.id} fileItem={item} />
        ) : (
          <MountWhenSeen
            key={item.id}
            // A required file scrolls into view if the reader forgets it.
            atOnce={index < FIRST_CARDS || Boolean(item.saved.required)}
            standIn={<FileStandIn file={item.saved} />}
          >
            <FilePreviewViewMode fileItem={item} {...options} />
          </MountWhenSeen>
        ),
      )}
    </>
  );
}

/**
 * A component of its own, so the error message and translation hooks run only where the button is
 * rendered.
 */
function ArchiveButton({ getUrl }: { getUrl: () => string }) {
  const { enqueueError } = useErrorSnackbar();
  const { translate } = useTranslation();
  // The URL is built on the click, not while rendering. An empty result means that there is
  // nothing to open, which the reader is told.
  const download = () => {
    const url = getUrl();
    if (url) openExternalLink(url);
    else enqueueError(translate('attachments_not_downloadable'));
  };
  return (
    <ShowHideWrapper id="attachment-zip-download" variant="inner">
      <Icon icon={faFileArchive} title={translate('download_all_files')} onClick={download} />
    </ShowHideWrapper>
  );
}

const Summary = styled.div`
  display: flex;
  align-items: center;
  color: ${({ theme }) => theme.color.neutral[500]};
`;
