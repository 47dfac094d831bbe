import { css } from '@emotion/react';
import { styled } from 'lib/styling';
import type { ComponentProps, MouseEvent } from 'react';
import { useSplitPaneActions } from './SplitPaneContext';

interface CardStyleProps {
  border?: boolean;
  boxShadow?: boolean;
  selected?: boolean;
}

interface ListItemProps extends CardStyleProps, Omit<ComponentProps<'div'>, 'onClick'> {
  clickable?: boolean;
  onClick?: (event: MouseEvent<HTMLDivElement>) => void;
}

/** Firefox counts a press of Enter on a link as one click, but names no pointer. */
export const isByKey = (click: globalThis.MouseEvent) =>
  click.detail === 0 || (click instanceof PointerEvent && !click.pointerType);

/**
 * The card of one list entry; a clickable one opens the details. It is no control itself: for the
 * keyboard and for screen readers, it needs a `RowTitle` inside, whose clicks bubble to it.
 */
export function ListItem({
  clickable = false,
  onClick,
  boxShadow = true,
  children,
  ...rest
}: ListItemProps) {
  const { setShowDetails, focusDetails } = useSplitPaneActions();
  const open = (event: MouseEvent<HTMLDivElement>) => {
    onClick?.(event);
    setShowDetails(true);
    if (isByKey(event.nativeEvent)) focusDetails();
  };
  return (
    <Spaced>
      <Card
        aria-current={rest.selected}
        boxShadow={boxShadow}
        clickable={clickable}
        onClick={clickable ? open : undefined}
        {...rest}
      >
        {children}
      </Card>
    </Spaced>
  );
}

const Spaced = styled.div`
  margin-bottom: 0.5rem;
`;

const styleProps = ['border', 'boxShadow', 'selected', 'clickable'];

const Card = styled('div', { shouldForwardProp: (name) => !styleProps.includes(name) })<
  CardStyleProps & { clickable: boolean }
>`
  position: relative;
  display: flex;
  flex-direction: column;
  overflow: hidden;
  border-radius: 0.375rem;
  background: ${({ theme, selected }) =>
    selected ? theme.color.derivedSecondary : theme.color.white};
  color: ${({ theme, selected }) => (selected ? theme.color.derivedSecondaryText : 'inherit')};
  ${({ selected }) => selected && '--accent: currentColor;'}
  cursor: ${({ clickable }) => (clickable ? 'pointer' : 'default')};
  &:focus-visible {
    outline: 2px solid var(--accent);
    outline-offset: -2px;
  }
  ${({ theme, boxShadow }) => boxShadow && css`box-shadow: ${theme.shadow.light};`}
  ${({ theme, border }) => border && css`border: 0.125rem solid ${theme.color.neutral[100]};`}
`;
