import MenuList from '@mui/material/MenuList';
import { styled } from 'lib/styling';

/** The open list: dark, with a tick before the chosen entry. */
export const SelectList = styled(MenuList)`
  && {
    padding: 0;
    background: ${({ theme }) => theme.color.neutral[600]};
    color: ${({ theme }) => theme.color.white};
  }
  && li {
    position: relative;
    min-height: 2.5rem;
    padding: 0.5rem 1rem 0.5rem 1.5rem;
    font: 600 0.875rem / 1.25rem ${({ theme }) => theme.font.family};
    white-space: normal;
  }
  && li.Mui-disabled {
    opacity: 0.7;
  }
  && li.suboption {
    padding-left: 2.5rem;
  }
  && li:hover,
  && li.Mui-focusVisible {
    background: ${({ theme }) => theme.color.neutral[500]};
  }
  && li[aria-selected='true'] {
    background: ${({ theme }) => theme.color.neutral[700]};
  }
  .tick {
    display: none;
    position: absolute;
    left: 0.375rem;
    font-size: 0.75rem;
  }
  [aria-selected='true'] .tick {
    display: block;
  }
`;
