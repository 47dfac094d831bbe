/*
 * Draws a banner image, or a plain coloured area without one, and lays an overlay of the same
 * height on top. The overlay stacks an optional disabled band, a row of buttons and a row with the
 * icon and name. The icon row is shorter than the icon, which therefore sticks out below the
 * banner into the padding of the outermost box. State and actions belong to the caller; this code
 * just places what it is given.
 */
import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { useTranslate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { isDark } from 'lib/storedHTML/colorsOnDark';
import { styled, T5, T6, type Theme } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { Button } from 'lib/ui';
import type { ReactNode } from 'react';

interface IconCoverComponentProps {
  /** Names the edit button for the show/hide settings. */
  entity: 'room' | 'profile';
  backgroundUrl?: string | null;
  displayText?: ReactNode;
  iconComponent?: ReactNode;
  actionButtonsComponent?: ReactNode;
  showEditButton?: boolean;
  onEditClick?: () => void;
  /**
   * Shows the band with `disabledText`; it doesn't disable the edit button or the other actions.
   */
  disabled?: boolean | null;
  disabledText?: ReactNode;
}

/** The cover of a room or profile. It reserves the space that its icon overhangs. */
export function IconCoverComponent({
  entity,
  backgroundUrl,
  displayText,
  iconComponent,
  actionButtonsComponent,
  showEditButton,
  onEditClick,
  disabled,
  disabledText,
}: IconCoverComponentProps) {
  // The edit button shows nothing but a pencil, so this text is its accessible name.
  const editLabel = useTranslate({ id: 'edit' });
  return (
    <Cover>
      {backgroundUrl ? <Banner src={backgroundUrl} alt="" /> : <EmptyBanner />}
      <Overlay>
        {disabled && <DisabledBand>{disabledText}</DisabledBand>}
        <Rows>
          <ButtonRow>
            <ShowHideWrapper id={`${entity}-edit-button`}>
              {showEditButton && (
                <EditButton quaternary width="2.5rem" aria-label={editLabel} onClick={onEditClick}>
                  <Icon icon={faPencil} />
                </EditButton>
              )}
            </ShowHideWrapper>
            {actionButtonsComponent}
          </ButtonRow>
          <IconRow>
            <IconFrame>{iconComponent}</IconFrame>
            {displayText && <NameTag>{displayText}</NameTag>}
          </IconRow>
        </Rows>
      </Overlay>
    </Cover>
  );
}

/**
 * Shared by both kinds of banner and the overlay. If they differed, the icon row would no longer
 * sit on the banner's lower edge.
 */
const BANNER_HEIGHT = '7.875rem';

/**
 * The bottom padding must cover the icon's overhang. With a root font size of 16px, an 80px frame
 * in the 40px high `IconRow` hangs about 40px below the banner, which fits in the 48px of padding.
 */
const Cover = styled.div`
  position: relative;
  flex: none;
  width: 100%;
  padding-bottom: 3rem;
`;

const Banner = styled.img`
  display: block;
  width: 100%;
  height: ${BANNER_HEIGHT};
  background: ${({ theme }) => theme.color.primary};
  object-fit: cover;
`;

/** As dark in the dark theme, where the reversed palette would make it glare. */
const plainCover = ({ theme: { color } }: { theme: Theme }) =>
  isDark(color.white)
    ? { background: color.neutral[200], color: color.neutral[700] }
    : { background: color.neutral[500], color: color.white };

const EmptyBanner = styled.div`
  ${plainCover}
  height: ${BANNER_HEIGHT};
`;

const Overlay = styled.div`
  position: absolute;
  inset: 0 0 auto;
  display: flex;
  flex-direction: column;
  height: ${BANNER_HEIGHT};
`;

const DisabledBand = styled(T6)`
  padding: 0.25rem 0.5rem;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  text-align: center;
`;

/**
 * Takes the height that the disabled band leaves over and pushes its two rows apart, so the icon
 * row stays at the bottom with or without the band.
 */
const Rows = styled.div`
  display: flex;
  flex: 1;
  flex-direction: column;
  justify-content: space-between;
  width: 25rem;
  max-width: calc(100% - 1rem);
  margin: 0 auto;
`;

const ButtonRow = styled.div`
  display: flex;
  justify-content: flex-end;
  gap: 0.5rem;
  padding-top: 0.5rem;
`;

const EditButton = styled(Button)`
  padding: 0;
`;

/**
 * The fixed height sets where the icon starts, not where it ends: taller children overflow
 * downwards because they are aligned to the top.
 */
const IconRow = styled.div`
  display: flex;
  align-items: flex-start;
  gap: 0.5rem;
  height: 2.5rem;
`;

/**
 * `flex: none` keeps a long name from squeezing the circle. The sizes are minimums, so a larger
 * icon makes the frame grow, and with it the overhang that `Cover` has to hold.
 */
const IconFrame = styled.div`
  display: grid;
  flex: none;
  place-items: center;
  min-width: 80px;
  min-height: 80px;
  border: 2px solid ${neutral(50)};
  border-radius: 50%;
  background: ${white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

/** Four lines fit above the content. A border spaces them, as padding would show part of a fifth. */
const NameTag = styled(T5)`
  display: -webkit-box;
  -webkit-box-orient: vertical;
  -webkit-line-clamp: 4;
  overflow: hidden;
  box-sizing: border-box;
  max-width: calc(100% - 8rem);
  border: solid transparent;
  border-width: 0.25rem 0.5rem;
  border-radius: 0.375rem;
  ${plainCover}
  overflow-wrap: anywhere;
`;
