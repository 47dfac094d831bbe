import { styled } from 'lib/styling';
import { useEntry } from './Bar';
import { BarEntry, type BarEntryProps } from './BarEntry';

/** One tab; a line marks the selected one. */
export function Tab(props: BarEntryProps) {
  const { variant, textColor } = useEntry();
  return (
    <StyledTab isWide={variant !== 'standard'} isOnDark={textColor === 'secondary'} {...props} />
  );
}

const styleProps = ['isWide', 'isOnDark'];

const StyledTab = styled(BarEntry, { shouldForwardProp: (name) => !styleProps.includes(name) })<{
  isWide: boolean;
  isOnDark: boolean;
}>`
  position: relative;
  width: ${({ isWide }) => (isWide ? '100%' : 'auto')};
  min-height: 2.5rem;
  padding-block: 0.25rem;
  color: ${({ theme, isOnDark }) => (isOnDark ? theme.color.white : theme.color.neutral[600])};
  /* On a phone a label may take two lines. */
  && > :first-of-type {
    line-height: 1.2;
  }
  &::after {
    content: '';
    position: absolute;
    inset: auto 0 0;
    height: 0.1875rem;
    border-radius: 0.1875rem 0.1875rem 0 0;
    background: ${({ isOnDark }) => (isOnDark ? 'currentColor' : 'var(--accent)')};
    transform: scaleX(0);
    transition: transform 0.2s ease;
  }
  &[aria-selected='true']::after {
    transform: none;
  }
  @media (hover: hover) {
    &:hover:enabled {
      background: rgb(128 128 128 / 12%);
    }
  }
  @media (forced-colors: active) {
    &::after {
      background: Highlight;
      forced-color-adjust: none;
    }
  }
  @media (prefers-reduced-motion: reduce) {
    &::after {
      transition: none;
    }
  }
`;
