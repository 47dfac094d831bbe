/*
 * Draws one newsletter as a card with its rooms, its label and a switch for its status. Two
 * controls share the card without being nested: an invisible button stretched over all of it opens
 * the settings dialog, and the switch sits on top of that button. The switch shows the status it
 * is given and sends a request to change it, keeping no state of its own.
 */
import { faNewspaper } from '@fortawesome/free-regular-svg-icons';
import { SwitchControl } from 'app/_components/FormElements/Checkbox';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { NewsletterLabel } from 'app/_components/Newsletter/NewsletterLabel';
import { useTranslate } from 'app/_translate';
import { useDisableNewsletter } from 'app/vantor/hooks/newsletters/mutations/useDisableNewsletter';
import { useEnableNewsletter } from 'app/vantor/hooks/newsletters/mutations/useEnableNewsletter';
import type { Newsletter } from 'app/vantor/hooks/newsletters/Newsletter';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { useId } from 'react';

/** A newsletter's rooms and schedule. A click anywhere but on the switch opens its settings. */
export function NewsletterCard({ newsletter }: { newsletter: Newsletter }) {
  const { id, status, roomAssociated } = newsletter;
  const { openModal } = useModal();
  // Ties the covering button to the content. The button has no text of its own, so assistive
  // technology reads it by the rooms and label that this id points to.
  const contentId = useId();
  return (
    <Card>
      <Cover
        type="button"
        aria-labelledby={contentId}
        onClick={() => openModal(ModalType.newsletterSettings, { noPadding: true }, { newsletter })}
      />
      <Content id={contentId}>
        <Rooms>
          {roomAssociated.map(({ id: roomId, name, iconUrl, svgIcon }) => (
            <Room key={roomId}>
              <IconImageSvgPreview src={iconUrl} svgIcon={svgIcon} size={80} border="square" />
              <T6>{name}</T6>
            </Room>
          ))}
        </Rooms>
        <NewsletterLabel newsletter={newsletter} />
        <Icon icon={faNewspaper} />
      </Content>
      <NewsletterActiveSwitch newsletterId={id} status={status} />
    </Card>
  );
}

interface NewsletterActiveSwitchProps {
  newsletterId: number;
  status: string;
}

/** Moves only once the server has responded. */
function NewsletterActiveSwitch({ newsletterId, status }: NewsletterActiveSwitchProps) {
  // Hooks must run in the same order on each render, so both mutations are set up here and the
  // click picks one of them.
  const { enableNewsletter } = useEnableNewsletter({ newsletterId });
  const { disableNewsletter } = useDisableNewsletter({ newsletterId });
  const label = useTranslate({ id: 'active' });
  // Any status other than "active" shows as off, and a click then enables the newsletter.
  const isActive = status === 'active';
  return (
    <SwitchControl
      relative
      aria-label={label}
      checked={isActive}
      onChange={() => void (isActive ? disableNewsletter() : enableNewsletter())}
    />
  );
}

/**
 * The relative position makes the card the box that the covering button's inset of 0 is measured
 * against.
 */
const Card = styled.article`
  position: relative;
  display: flex;
  align-items: flex-end;
  padding: 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

/** Lies under the switch, which has a position of its own. */
const Cover = styled.button`
  position: absolute;
  inset: 0;
  width: 100%;
  border: 0;
  border-radius: inherit;
  background: none;
  cursor: pointer;
  &:focus-visible {
    outline: 2px solid var(--accent);
  }
`;

/**
 * Has no position of its own on purpose: positioned elements are painted above it, so the covering
 * button receives clicks on the rooms and label. Given a position, this later sibling would lie
 * above the button and take those clicks.
 */
const Content = styled.div`
  display: flex;
  flex: 1;
  flex-wrap: wrap;
  align-items: center;
  justify-content: flex-end;
  gap: 0.5rem;
  min-width: 0;
`;

/**
 * Asks for at least 14rem, so on a narrow card the label and icon wrap below instead of squeezing
 * the rooms. On a card with less room than that, 100% is the smaller value and prevents overflow.
 */
const Rooms = styled.div`
  display: flex;
  flex: 1;
  flex-wrap: wrap;
  gap: 0.5rem;
  min-width: min(14rem, 100%);
`;

/**
 * A long room name breaks inside its box rather than pushing it past the card.
 */
const Room = styled.div`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  max-width: 100%;
  padding-right: 0.75rem;
  overflow-wrap: anywhere;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
`;
