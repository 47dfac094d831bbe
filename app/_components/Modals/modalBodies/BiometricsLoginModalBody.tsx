import { faSignOut } from '@fortawesome/free-solid-svg-icons';
import { noteInterruptedPath } from 'app/_helpers/auth/interruptedPath';
import { history } from 'app/_helpers/history';
import { leaveFreely, setWorkAside } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { useDialogTitleId } from '../DialogTitleId';
import { BiometricIcon } from './BiometricIcon';

export interface BiometricsLoginProps {
  errorMessage: string;
  /** What the device checks: "face" or "finger". */
  authType: string;
  /** Shows the device's biometric prompt again. */
  authorize: () => void;
}

/** Shown after a failed biometric check: the member can only retry or sign out. */
export default function BiometricsLoginModalBody({
  errorMessage,
  authType,
  authorize,
  closeModal,
}: BiometricsLoginProps & { closeModal: () => void }) {
  const retry = () => {
    closeModal();
    authorize();
  };
  const signOut = () => {
    // The person here may not be the member, so skip prompts that could cancel the sign-out.
    setWorkAside();
    noteInterruptedPath();
    closeModal();
    void leaveFreely(() => history.push('/logout'));
  };
  return (
    <Card>
      <Message id={useDialogTitleId()}>{errorMessage}</Message>
      <TryAgain
        padded
        onClick={retry}
        rightIconComponent={<BiometricIcon authType={authType} />}
        text={<Translate id="try_again" />}
      />
      <Button secondary onClick={signOut} rightIcon={faSignOut} text={<Translate id="log_out" />} />
    </Card>
  );
}

const Card = styled.div`
  display: flex;
  flex-direction: column;
  box-sizing: border-box;
  /* Grows if a translated button needs more. */
  width: min-content;
  min-width: 10rem;
  min-height: 12rem;
  padding: 0.5rem;
  border-radius: 0.375rem;
  box-shadow: ${({ theme }) => theme.shadow.medium};
  background: ${({ theme }) => theme.color.neutral[200]};
  text-align: center;
`;

const Message = styled(T6.withComponent('p'))`
  flex: 1;
  margin: 0.5rem 0;
  overflow-wrap: anywhere;
`;

/** Aligns its icon with that of the button below. */
const TryAgain = styled(Button)`
  padding-right: 0;
  white-space: nowrap;
`;
