/*
 * Renders a saved attachment for reading: preview, actions, caption and, below the card, the
 * notices and embed code that apply. `fileKind` picks an image or video preview, and the file name
 * is printed only when there is neither. A required file is highlighted and scrolled to once the
 * form's context asks for it. Whether the embed code is open is kept here, because its toggle sits
 * in `FileActions` while the box lies outside the card.
 */
import { keyframes } from '@emotion/react';
import { MessageHTMLContent } from 'app/_components/MessageHTMLContent/MessageHTMLContent';
import { scrollIntoView } from 'app/_helpers/scrollIntoView';
import { Translate } from 'app/_translate';
import { styled, T7 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { memo, useEffect, useRef, useState } from 'react';
import { useRequiredFieldsContext } from '../../../PostFormFields/RequiredFieldsContext';
import { type FileItem, fileDetails } from '../FileItem';
import { Caption, Card, FileName, HeaderRow, KindIcon, Names, OuterBox, Size } from './cardParts';
import { EmbedBox } from './EmbedBox';
import { FileActions } from './FileActions';
import { fileKind } from './fileKind';
import { ImagePreview } from './ImagePreview';
import { VideoPreview } from './VideoPreview/VideoPreview';

/**
 * Apart from `disclaimer`, which is rendered here, these options are passed on to `FileActions`.
 * `showEmbed` is also read here, to mount the embed box.
 */
export interface CardOptions {
  showDownload?: boolean;
  /** Offers a video's embed code. */
  showEmbed?: boolean;
  /** Offers the list of those who watched a video. */
  showViewReport?: boolean;
  /** Stored rich text under the card. */
  disclaimer?: string;
}

interface FilePreviewViewModeProps extends CardOptions {
  fileItem: FileItem;
}

/** An attachment's card in view mode, with its preview and actions. */
export const FilePreviewViewMode = memo(function FilePreviewViewMode({
  fileItem: { id, saved },
  disclaimer,
  ...options
}: FilePreviewViewModeProps) {
  const details = fileDetails(saved);
  const { icon, imageUrl, videoUrl } = fileKind(saved);
  const [isEmbedShown, setEmbedShown] = useState(false);
  // Both conditions must hold: with `shouldBeNotified` true and `required` unset, the result is
  // false. Without a context value there is no highlight either.
  const shouldHighlight = Boolean(useRequiredFieldsContext()?.shouldBeNotified && saved.required);
  const box = useRef<HTMLDivElement>(null);
  // Scrolls when the highlight turns on, not on each render while it stays on. If it goes off and
  // on again, the card is scrolled to again.
  useEffect(() => {
    if (shouldHighlight && box.current) scrollIntoView(box.current);
  }, [shouldHighlight]);

  return (
    <OuterBox ref={box} isHighlighted={shouldHighlight}>
      <Content>
        {imageUrl && (
          <div className="preview">
            <ImagePreview
              src={imageUrl}
              name={saved.name}
              note={saved.note}
              width={Number(details.width) || undefined}
              height={Number(details.height) || undefined}
            />
          </div>
        )}
        {videoUrl && (
          <div className="preview">
            <VideoPreview
              src={videoUrl}
              attachmentId={saved.id}
              selectedThumbnail={saved.thumbnailUrl}
              typeSpecificProps={details}
            />
          </div>
        )}
        <HeaderRow>
          <KindIcon icon={icon} />
          <Names>
            {saved.inline && (
              <T7>
                <Translate id="attachment_inline" />
              </T7>
            )}
            {!imageUrl && !videoUrl && <FileName>{saved.name}</FileName>}
            <Size>{saved.size}</Size>
          </Names>
          <FileActions
            saved={saved}
            {...options}
            onEmbed={() => setEmbedShown((isShown) => !isShown)}
          />
        </HeaderRow>
        {saved.note && <Caption>{saved.note}</Caption>}
      </Content>
      {saved.required && (
        <Required>
          <Translate id="attachment_required" />
        </Required>
      )}
      {disclaimer && (
        <Disclaimer>
          <MessageHTMLContent textContent={disclaimer} />
        </Disclaimer>
      )}
      {options.showEmbed && <EmbedBox id={id} isOpen={isEmbedShown} />}
    </OuterBox>
  );
});

/**
 * There is no end frame, so the fade runs up to the element's own opacity.
 */
const appear = keyframes`from { opacity: 0; }`;

/**
 * The fade is on the inner card, so the outer box with its highlight, and the notices under the
 * card, appear at once.
 */
const Content = styled(Card)`
  animation: ${appear} 350ms;
  @media (prefers-reduced-motion: reduce) {
    animation: none;
  }
`;

/**
 * `display: block` lets the text align to the right across the full width of the box.
 */
const Required = styled(T7)`
  display: block;
  padding: 0.25rem;
  color: ${brandTextColor('primary')};
  text-align: right;
`;

const Disclaimer = styled.div`
  margin-top: 0.25rem;
  padding: 0.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
`;
