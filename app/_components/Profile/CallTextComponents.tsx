import { Translate } from 'app/_translate';
import { openExternalLink } from 'app/native/openExternalLink';
import { isNative } from 'lib/bridge';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { isPhoneNumber } from './phoneNumbers';

interface CallTextComponentsProps {
  /** Name of the field: only mobile numbers get text messages. */
  name: string;
  value: string;
}

/** Call and SMS buttons for a phone number; phone app only. */
export function CallTextComponents({ name, value }: CallTextComponentsProps) {
  if (!isNative() || !isPhoneNumber(value)) return null;
  const open = (scheme: string) => () => openExternalLink(`${scheme}:${value}`);
  return (
    <Row>
      <Button tertiary withBorder center onClick={open('tel')}>
        <Translate id="call" />
      </Button>
      {name === 'mobile_number' && (
        <Button tertiary withBorder center onClick={open('sms')}>
          <Translate id="sms" />
        </Button>
      )}
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  gap: 0.5rem;
  padding: 0.25rem 0;
`;
