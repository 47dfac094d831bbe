import { Spinner } from 'lib/components/Spinner';
import { styled, T5 } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import { useEffect, useEffectEvent, useState } from 'react';
import type { LinkViewProps } from './MenuLinkOptions';
import { SPINNER_SIZE } from './spinnerSize';
import { useOpenOutside } from './useOpenOutside';

/** Opens the link in a window of its own, and offers to do it again. */
export function ExternalLink({ options, address }: LinkViewProps) {
  const [isOpening, setOpening] = useState(true);
  const [hasOpened, setOpened] = useState(false);
  const openOutside = useOpenOutside({ options, address });
  const { isSSOLink, submitType } = options;
  const open = async () => {
    // Only a sign-on keeps the member waiting; otherwise the button stays, and the focus on it.
    if (isSSOLink) setOpening(true);
    setOpened(await openOutside());
    setOpening(false);
  };

  const openAtStart = useEffectEvent(open);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another link is another page to open
  useEffect(() => void openAtStart(), [address, isSSOLink, submitType]);

  if (isOpening) return <Spinner size={SPINNER_SIZE} />;
  return (
    <Column>
      {hasOpened && <T5>This link has opened in an external window</T5>}
      <Again type="button" onClick={open}>
        Open Link again
      </Again>
    </Column>
  );
}

const Column = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  justify-content: center;
  gap: 1rem;
  height: 100%;
  padding: 0 1rem;
  text-align: center;
`;

const Again = styled(T5.withComponent('button'))`
  padding: 0.5rem;
  border: 0;
  background: none;
  color: ${({ theme: { color } }) => readableOn(color.neutral[200], color.primary)};
  cursor: pointer;
`;
