import { faListCheck } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { iconInStyle } from 'lib/icons/iconStyle';
import { styled, T4, T6 } from 'lib/styling';

const icon = iconInStyle('dualTone', faListCheck);

/** Stands beside a list of which nothing is open. */
export const SelectItemToRead = () => (
  <Column>
    <Picture icon={icon} />
    <T4 as="h2">
      <Translate id="select_an_item_to_read" />
    </T4>
    <T6>
      <Translate id="nothing_is_selected" />
    </T6>
  </Column>
);

const Column = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  justify-content: center;
  gap: 1rem;
  height: 65vh;
  color: ${({ theme }) => theme.color.neutral[500]};
  text-align: center;
`;

const Picture = styled(Glyph)`
  color: ${({ theme }) => theme.color.neutral[400]};
  font-size: 5rem;
`;
