import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { Translate, useTranslate } from 'app/_translate';
import { styled, T3, T6 } from 'lib/styling';
import { Button } from 'lib/ui';
import { useDialogTitleId } from '../DialogTitleId';
import { BiometricIcon } from './BiometricIcon';

export interface BiometricsProps {
  /** What the device checks: "face" or "finger". */
  authType: string;
}

/** Offers to unlock the app with the member's face or finger from now on. */
export default function BiometricsModalBody({
  authType,
  closeModal,
}: BiometricsProps & { closeModal: () => void }) {
  const [, setBiometricAuth] = useLocalStorage(LocalStorageKey.biometricAuth, '');
  const type = useTranslate({ id: authType === 'face' ? 'face' : 'touch' });
  const accept = () => {
    setBiometricAuth('true');
    closeModal();
  };
  return (
    <Page>
      <Offer>
        <LargeIcon>
          <BiometricIcon authType={authType} />
        </LargeIcon>
        <Heading id={useDialogTitleId()}>
          <Translate id="biometrics_sign_in_message" extraProps={{ type }} />
        </Heading>
        <T6>
          <Translate id="biometrics_credentials_label" extraProps={{ type }} />
        </T6>
      </Offer>
      <Button center padded onClick={accept}>
        <Translate id="biometrics_use_type" extraProps={{ type }} />
      </Button>
      <Button center tertiary withBorder onClick={closeModal}>
        <Translate id="skip_for_now" />
      </Button>
    </Page>
  );
}

const Page = styled.div`
  display: flex;
  flex-direction: column;
  box-sizing: border-box;
  min-height: 100%;
  padding: 10rem 1rem max(1rem, env(safe-area-inset-bottom));
`;

const Offer = styled.div`
  flex: 1;
  margin-bottom: 1rem;
  text-align: center;
`;

const LargeIcon = styled.div`
  display: flex;
  justify-content: center;
  font-size: 7rem;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Heading = styled(T3.withComponent('h2'))`
  margin: 1.5rem 0 0.5rem;
`;
