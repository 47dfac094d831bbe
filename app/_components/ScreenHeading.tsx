import { Glyph } from 'lib/components/Glyph';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { styled, T3 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';

interface ScreenHeadingProps {
  text: string;
  icon?: StyledIcon;
  className?: string;
}

/** The heading of an administration screen, which is the browser tab's title too. */
export const ScreenHeading = ({ text, icon, className }: ScreenHeadingProps) => (
  <>
    <title>{text}</title>
    <Heading className={className}>
      {icon && <Glyph icon={icon} />}
      {text}
    </Heading>
  </>
);

const Heading = styled(T3.withComponent('h1'))`
  display: flex;
  align-items: center;
  gap: 0.75rem;
  margin: 0;
  min-height: 2.5rem;
  color: ${neutral(700)};
`;

/** The heading above a screen's tabs. */
export const TabsHeading = styled(ScreenHeading)`
  padding: 0.25rem 1rem 0;
`;
