import { announced } from 'app/_helpers/announce';
import { useHistory } from 'app/_helpers/history';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Spinner } from 'lib/components/Spinner';
import { styled, T5 } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import { useEffect, useEffectEvent, useState } from 'react';
import type { LinkViewProps } from './LinkViewProps';
import { SPINNER_SIZE } from './spinnerSize';
import { type Opening, useOpenOutside } from './useOpenOutside';

/** The links that were opened, with the history entries that have led to them. */
const visits = new Set<string>();

/** Opens the link in a new window, and shows a button to open it again, as on coming back. */
export function ExternalLink({ options, url }: LinkViewProps) {
  const [isOpening, setOpening] = useState(true);
  const [result, setResult] = useState<Opening>();
  const { translate } = useTranslation();
  const openOutside = useOpenOutside({ options, url });
  const { isSSOLink, submitType } = options;
  const { key } = useHistory().location;
  const open = async () => {
    // Only SSO needs the spinner. Otherwise the button stays mounted and keeps focus.
    if (isSSOLink) setOpening(true);
    setResult(await openOutside());
    setOpening(false);
  };

  const openAtStart = useEffectEvent(() => {
    const visit = `${key} ${url}`;
    if (visits.has(visit)) return setOpening(false);
    visits.add(visit);
    void open();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: reopens when the link changes or is followed again
  useEffect(() => openAtStart(), [key, url, isSSOLink, submitType]);

  if (isOpening) return <Spinner size={SPINNER_SIZE} />;
  return (
    <Column>
      {result === 'opened' && <T5>{translate('link_opened_outside')}</T5>}
      {result === 'blocked' && <T5 ref={announced}>{translate('window_blocked')}</T5>}
      <ReopenButton type="button" onClick={open}>
        {translate(result === 'blocked' ? 'link_open' : 'link_open_again')}
      </ReopenButton>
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

const ReopenButton = styled(T5.withComponent('button'))`
  padding: 0.5rem;
  border: 0;
  background: none;
  color: ${({ theme: { color } }) => readableOn(color.neutral[200], color.primary)};
  cursor: pointer;
`;
