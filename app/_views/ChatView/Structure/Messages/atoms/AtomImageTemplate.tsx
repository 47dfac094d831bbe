/*
 * Shows an attached image that opens its url as an external link when clicked, with a caption that
 * appears on hover or keyboard focus. The caption's style looks for a button directly before it,
 * so nothing may come between the image and the caption.
 */
import { faArrowUpRightFromSquare } from '@fortawesome/free-solid-svg-icons';
import { ImagePreloader } from 'app/_components/ImagePreloader/ImagePreloader';
import { Translate } from 'app/_translate';
import { openExternalLink } from 'app/native/openExternalLink';
import type { ChatAtom } from 'app/vantor/hooks/chat/ChatMessage';
import { Glyph } from 'lib/components/Glyph';
import { styled, T7 } from 'lib/styling';

export function AtomImageTemplate({ atom: { url, name, width, height } }: { atom: ChatAtom }) {
  // Without a url there is neither an image to load nor a link to open.
  if (!url) return null;
  return (
    <Frame>
      <ImagePreloader
        src={url}
        description={name}
        width={width}
        height={height}
        onClick={() => openExternalLink(url)}
      />
      <Caption aria-hidden>
        <Translate id="click_to_view_new_tab" />
        <Glyph icon={faArrowUpRightFromSquare} />
      </Caption>
    </Frame>
  );
}

/** Clicks pass through to the image. */
const Caption = styled(T7)`
  position: absolute;
  inset: auto 0 0;
  display: flex;
  align-items: center;
  justify-content: center;
  gap: 0.5rem;
  padding: 0.5rem;
  overflow: hidden;
  border-radius: 0 0 0.375rem 0.375rem;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  opacity: 0;
  transition: opacity 0.2s;
  pointer-events: none;

  button:is(:hover, :focus-visible) + & {
    opacity: 1;
  }
`;

/**
 * Fits the image's width, so that the caption, which is positioned against this frame, spans the
 * image and not the whole message.
 */
const Frame = styled.div`
  position: relative;
  width: fit-content;
  max-width: 100%;
  margin: 0.25rem 0;
`;
