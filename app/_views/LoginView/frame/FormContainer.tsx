import { keyframes } from '@emotion/react';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useTranslate } from 'app/_translate';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import { type ReactNode, useCallback, useLayoutEffect, useRef, useState } from 'react';

const SHARE_ABOVE = 0.4;
const LEAST_OFFSET = 8;
const SETTLE_TIME = 200;

/** The top offset that puts a card slightly above centre; undefined until it has been measured. */
function useCardOffset() {
  const card = useRef<HTMLDivElement>(null);
  const [offset, setOffset] = useState<number>();

  const measure = useCallback(() => {
    const free = window.innerHeight - (card.current?.offsetHeight ?? 0);
    setOffset(free > 0 ? free * SHARE_ABOVE : LEAST_OFFSET);
  }, []);
  const measureSettled = useDebounce(measure, SETTLE_TIME);

  useLayoutEffect(() => {
    const element = card.current;
    if (!element) return;
    measure();
    const observer = new ResizeObserver(measureSettled);
    observer.observe(element);
    return () => observer.disconnect();
  }, [measure, measureSettled]);

  return { card, offset, measure };
}

interface FormContainerProps {
  /** Shows a spinner in place of the children. */
  wait?: boolean;
  children: ReactNode;
}

/** The card of every sign-in form, under the organisation's logo. */
export function FormContainer({ wait, children }: FormContainerProps) {
  const { app_logo, app_name } = useAppSettings();
  const { card, offset, measure } = useCardOffset();
  const waiting = useTranslate({ id: 'waiting' });

  return (
    <Wrapper style={offset === undefined ? { alignItems: 'center' } : { paddingTop: offset }}>
      <Card ref={card}>
        <Organisation>
          {app_logo ? <Logo src={app_logo} alt={app_name} onLoad={measure} /> : app_name}
        </Organisation>
        {wait ? <Spinner isRelative size={45} text={waiting} /> : children}
      </Card>
    </Wrapper>
  );
}

const appear = keyframes`from { opacity: 0; }`;

const Wrapper = styled.div`
  display: flex;
  align-items: flex-start;
  justify-content: center;
  box-sizing: border-box;
  min-height: 100%;
  padding-bottom: 0.5rem;
`;

const Card = styled.div`
  box-sizing: border-box;
  width: 22rem;
  max-width: calc(100vw - 1rem);
  padding: 1rem;
  border-radius: 0.375rem;
  box-shadow: ${({ theme }) => theme.shadow.medium};
  background: ${({ theme }) => theme.color.white};
  animation: ${appear} 750ms;
  @media (prefers-reduced-motion: reduce) {
    animation: none;
  }
`;

const Organisation = styled.h1`
  margin: 0 0 1rem;
  font-size: 1.5rem;
  text-align: center;
`;

const Logo = styled.img`
  display: block;
  width: 100%;
`;
