import { faSearch } from '@fortawesome/free-solid-svg-icons';
import { decodeFormValue } from 'app/_helpers/searchEncoding';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { chipShape } from './chipStyles';

interface KeywordBaseProps {
  /** As it appears in the search string. */
  keyword?: string;
  onClick?: () => void;
}

/** The keyword's chip. It is a button only if it has an `onClick`. */
export const KeywordBase = ({ keyword = '', onClick }: KeywordBaseProps) => (
  <Chip as={onClick ? 'button' : 'span'} onClick={onClick}>
    <Glyph icon={faSearch} />
    {decodeFormValue(keyword)}
  </Chip>
);

const Chip = styled.span`
  ${chipShape}
  background: ${({ theme }) => theme.color.neutral[500]};
  color: ${({ theme }) => theme.color.white};
  cursor: ${({ onClick }) => (onClick ? 'pointer' : 'inherit')};
`;
