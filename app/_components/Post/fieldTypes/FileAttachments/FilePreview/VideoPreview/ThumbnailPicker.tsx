/*
 * Lets the user pick one of several thumbnails from a panel laid over the video. The choice is not
 * stored here: `onChange` reports it and `selected` marks it, while local state only says whether
 * the panel is open. Focus moves into the panel on opening and back to the opener on closing, so
 * keyboard users keep their place.
 */
import { keyframes } from '@emotion/react';
import { faTimes } from '@fortawesome/free-solid-svg-icons';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Icon } from 'lib/components/Icon';
import { useMissingImage } from 'lib/components/useMissingImage';
import { styled, T6 } from 'lib/styling';
import { type KeyboardEvent, useEffect, useId, useRef, useState } from 'react';

interface ThumbnailPickerProps {
  thumbnails: string[];
  selected?: string;
  onChange?: (url: string) => void;
}

/** A button that opens a panel of thumbnails over the video. The parent must be positioned. */
export default function ThumbnailPicker({ thumbnails, selected, onChange }: ThumbnailPickerProps) {
  const [isOpen, setOpen] = useState(false);
  const { translate } = useTranslation();
  const headingId = useId();
  const opener = useRef<HTMLButtonElement>(null);
  const panel = useRef<HTMLFieldSetElement>(null);
  // The panel exists only after the render that opens it, so focus has to wait for this effect.
  // Its `tabIndex` of -1 lets it take focus from code without becoming a tab stop.
  useEffect(() => {
    if (isOpen) panel.current?.focus();
  }, [isOpen]);

  // The focused element disappears with the panel, which would drop focus to the page. The opener
  // stays mounted throughout, so it can take focus right away.
  const close = () => {
    setOpen(false);
    opener.current?.focus();
  };
  // Closes before reporting, so focus is already back on the opener when the parent reacts to the
  // new thumbnail.
  const choose = (url: string) => {
    close();
    onChange?.(url);
  };
  // Stops the event here, so that an Escape meant for the panel doesn't also reach handlers
  // further out, such as those of a surrounding dialog. Other keys pass through.
  const closeOnEscape = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    close();
  };
  // Numbers follow the position in the list, counted from 1. If the second image fails to load,
  // the others are still called 1 and 3. The URLs serve as keys and so have to be distinct.
  return (
    <>
      <Opener ref={opener} type="button" aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
        {translate('video_pick_thumbnail')}
      </Opener>
      {isOpen && (
        <Panel ref={panel} tabIndex={-1} aria-labelledby={headingId} onKeyDown={closeOnEscape}>
          <Heading>
            <T6 id={headingId}>{translate('video_pick_thumbnail')}</T6>
            <Icon icon={faTimes} title={translate('close')} onClick={close} />
          </Heading>
          <Grid>
            {thumbnails.map((src, index) => (
              <Thumbnail
                key={src}
                src={src}
                label={translate('video_thumbnail', { number: index + 1 })}
                isSelected={src === selected}
                onClick={choose}
              />
            ))}
          </Grid>
        </Panel>
      )}
    </>
  );
}

interface ThumbnailProps {
  src: string;
  label: string;
  isSelected: boolean;
  onClick: (src: string) => void;
}

/**
 * Drops itself from the grid when its image can't be loaded, so there is no empty button to
 * choose. The check is made per image, and the rest of the panel is unaffected.
 */
function Thumbnail({ src, label, isSelected, onClick }: ThumbnailProps) {
  const { isMissing, onError } = useMissingImage(src);
  if (isMissing) return null;
  return (
    <Choice type="button" aria-pressed={isSelected} onClick={() => onClick(src)}>
      <img src={src} alt={label} draggable={false} onError={onError} />
    </Choice>
  );
}

/** It lies on the video, so its colours are the same in dark mode. */
const Opener = styled.button`
  position: absolute;
  top: 0.5rem;
  left: 0.5rem;
  padding: 0.5rem 0.75rem;
  border: 0;
  border-radius: 0.375rem;
  background: rgb(0 0 0 / 70%);
  color: white;
  font: inherit;
  font-size: 0.8125rem;
  cursor: pointer;
`;

const appear = keyframes`from { opacity: 0; }`;

/**
 * Fills the positioned parent and, coming later in the markup, covers the opener too. `min-width:
 * 0` undoes the fieldset's default of not shrinking below its content.
 */
const Panel = styled.fieldset`
  position: absolute;
  inset: 0;
  margin: 0;
  padding: 0.25rem 0.75rem 0.75rem;
  min-width: 0;
  border: 0;
  outline: 0;
  overflow-y: auto;
  background: ${({ theme }) => theme.color.white};
  animation: ${appear} 0.3s;
  @media (prefers-reduced-motion: reduce) {
    animation: none;
  }
`;

const Heading = styled.div`
  display: flex;
  align-items: center;
  justify-content: space-between;
`;

/**
 * Up to four in a row, each at most 5.625rem wide; the zero minimum lets the columns shrink on a
 * narrow video.
 */
const Grid = styled.div`
  display: grid;
  grid-template-columns: repeat(4, minmax(0, 5.625rem));
  gap: 0.5rem;
`;

/**
 * The ring around the selected image is a shadow, so it takes no space and selecting doesn't move
 * the grid.
 */
const Choice = styled.button`
  padding: 0;
  height: 4rem;
  border: 0;
  border-radius: 0.375rem;
  overflow: hidden;
  cursor: pointer;

  &[aria-pressed='true'] {
    box-shadow: 0 0 0 3px var(--accent);
  }
  img {
    display: block;
    width: 100%;
    height: 100%;
    object-fit: cover;
  }
`;
