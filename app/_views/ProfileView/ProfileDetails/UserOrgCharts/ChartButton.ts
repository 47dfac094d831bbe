import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';

/** A flat button of the organisation chart. */
export const ChartButton = styled.button`
  flex: none;
  min-width: 2.25rem;
  min-height: 2.25rem;
  padding: 0;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: ${neutral(600)};
  font: inherit;
  font-size: 0.875rem;
  cursor: pointer;
  /* Inside the edge, or the scrolling list would clip it. */
  outline-offset: -2px;

  @media (hover: hover) {
    &:hover {
      background: ${neutral(100)};
    }
  }
  &[aria-disabled='true'] {
    opacity: 0.5;
    cursor: default;
  }
`;
