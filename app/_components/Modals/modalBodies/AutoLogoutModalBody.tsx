import { faSignOut, faSpinner } from '@fortawesome/free-solid-svg-icons';
import { noteInterruptedPath } from 'app/_helpers/auth/interruptedPath';
import { history } from 'app/_helpers/history';
import { useInterval } from 'app/_helpers/hooks/useInterval';
import { leaveFreely, setWorkAside } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { onActivityElsewhere, wasActiveElsewhereSince } from 'lib/session/activityAcrossTabs';
import { styled, T4, T6 } from 'lib/styling';
import { useEffect, useRef, useState } from 'react';
import { useDialogTitleId } from '../DialogTitleId';
import { Action, Actions } from './actions';

const AUTO_LOGOUT_SECONDS = 60;
const SECOND = 1000;

interface AutoLogoutModalBodyProps {
  /** When the dialog was opened, which is before this code has loaded. */
  openedAt: number;
  closeModal: () => void;
}

/** The countdown before an idle member is signed out. */
export default function AutoLogoutModalBody({ openedAt, closeModal }: AutoLogoutModalBodyProps) {
  const [count, setCount] = useState(AUTO_LOGOUT_SECONDS);
  const tickedAt = useRef(Date.now());
  const signOut = () => {
    closeModal();
    return history.push('/logout');
  };
  useInterval(() => {
    // A hidden tab may tick only once a minute.
    const passed = Math.floor((Date.now() - tickedAt.current) / SECOND);
    tickedAt.current = Date.now();
    setCount((latest) => latest - Math.max(1, passed));
    if (count >= 0) return;
    // The member is away and can't respond to an unsaved-changes prompt.
    setWorkAside();
    noteInterruptedPath();
    void leaveFreely(signOut);
  }, SECOND);
  // Signing out here would also end the session that they are using there.
  useEffect(() => {
    if (wasActiveElsewhereSince(openedAt)) closeModal();
    return onActivityElsewhere(closeModal);
  }, [openedAt, closeModal]);

  return (
    <Body>
      <Heading id={useDialogTitleId()}>
        <Translate id="log_out_message" />
      </Heading>
      <T6 role="timer">
        {count > 0 ? (
          <>
            {count} <Translate id="seconds" />
            ...
          </>
        ) : (
          <>
            <Glyph icon={faSpinner} spin /> <Translate id="signing_out" />
          </>
        )}
      </T6>
      <Actions>
        <Action tertiary onClick={closeModal} text={<Translate id="dismiss" />} />
        <Action rightIcon={faSignOut} onClick={signOut} text={<Translate id="sign_out" />} />
      </Actions>
    </Body>
  );
}

const Body = styled.div`
  width: 23rem;
  max-width: calc(100vw - 3rem);
`;

const Heading = styled(T4.withComponent('h2'))`
  margin: 0 2rem 0.5rem 0;
`;
