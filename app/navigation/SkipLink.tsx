import { Translate } from 'app/_translate';
import { stackingLevels, styled } from 'lib/styling';
import { SCREEN_ID } from './MainViewPaneWrapper';

/** The first stop of the Tab key: leads past the header and the menu. Only visible on focus. */
export const SkipLink = () => (
  <Button type="button" onClick={() => document.getElementById(SCREEN_ID)?.focus()}>
    <Translate id="skip_to_content" />
  </Button>
);

const Button = styled.button`
  position: fixed;
  top: 0.5rem;
  left: 0.5rem;
  z-index: ${stackingLevels.tooltip};
  padding: 0.5rem 1rem;
  border: 0;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme }) => theme.color.neutral[700]};
  font: 600 0.875rem ${({ theme }) => theme.font.family};
  outline-offset: -4px;
  &:not(:focus-visible) {
    clip-path: inset(50%);
  }
`;
