import { faClock } from '@fortawesome/free-regular-svg-icons';
import { ButtonWithMenu } from 'app/_components/Buttons/ButtonWithMenu';
import { useTranslate } from 'app/_translate';
import { useIsLargeSchedulePostButtonPluginActive } from 'app/vantor/hooks/plugins/kinds/useIsLargeSchedulePostButtonPluginActive';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { white } from 'lib/theme/themed';
import { Button } from 'lib/ui';
import type { MouseEventHandler, ReactNode } from 'react';
import { usePostContextState } from '../PostContext/PostContext';
import { PublishMenu } from './PublishMenu';
import { useSchedulePostMenuAction } from './useSchedulePostMenuAction';

interface PublishButtonWithScheduledMenuProps {
  PublishButtonComponent: ReactNode;
  fullWidth?: boolean;
}

/** Joins a schedule button to the publish button, once the post has been saved as a draft. */
export function PublishButtonWithScheduledMenu({
  PublishButtonComponent,
  fullWidth = false,
}: PublishButtonWithScheduledMenuProps) {
  const { saved } = usePostContextState();
  const { isLargeSchedulePostButtonPluginActive } = useIsLargeSchedulePostButtonPluginActive();
  const scheduleButton = isLargeSchedulePostButtonPluginActive ? (
    <LargeScheduleButton />
  ) : (
    <ButtonWithMenu ButtonElement={ClockButton} MenuElement={PublishMenu} />
  );
  return (
    <Row style={{ width: fullWidth ? '100%' : 'fit-content' }}>
      <Publish>{PublishButtonComponent}</Publish>
      {saved?.id && scheduleButton}
    </Row>
  );
}

function ClockButton(props: { onClick: MouseEventHandler<HTMLElement>; active: boolean }) {
  const label = useTranslate({ id: 'publish_later' });
  return (
    <Joined
      {...props}
      center
      width="3rem"
      aria-label={label}
      aria-haspopup="menu"
      aria-expanded={props.active}
    >
      <Glyph icon={faClock} />
    </Joined>
  );
}

function LargeScheduleButton() {
  const { onSchedulePostClick } = useSchedulePostMenuAction();
  const text = useTranslate({ id: 'schedule' });
  return <Joined center width="50%" text={text} onClick={onSchedulePostClick} />;
}

const Row = styled.div`
  display: flex;
  align-items: center;
`;

const Publish = styled.div`
  flex: 1;
  min-width: 0;

  &:not(:last-child) button {
    border-top-right-radius: 0;
    border-bottom-right-radius: 0;
  }
`;

const Joined = styled(Button)`
  flex: none;
  padding: 0;
  border-left: 1px solid ${white};
  border-top-left-radius: 0;
  border-bottom-left-radius: 0;

  svg {
    font-size: 1rem;
  }
`;
