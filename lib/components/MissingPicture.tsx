import styled from '@emotion/styled';
import { faImage } from '@fortawesome/free-regular-svg-icons';
import { neutral } from 'lib/theme/themed';
import type { CSSProperties, ReactNode } from 'react';
import { Glyph } from './Glyph';

interface MissingPictureProps {
  /** The room that the picture would have taken. */
  style?: CSSProperties;
  className?: string;
  children?: ReactNode;
}

/** Keeps the place of a picture that could not be loaded, and says so. */
export const MissingPicture = ({
  children = 'This picture could not be loaded.',
  ...place
}: MissingPictureProps) => (
  <Place {...place}>
    <Glyph icon={faImage} />
    <span>{children}</span>
  </Place>
);

const Place = styled.span`
  display: inline-flex;
  flex-direction: column;
  align-items: center;
  justify-content: center;
  gap: 0.5rem;
  box-sizing: border-box;
  padding: 0.5rem;
  max-width: 100%;
  border-radius: 0.375rem;
  background: ${neutral(100)};
  color: ${neutral(600)};
  font-size: 0.875rem;
  line-height: 1.25rem;
  text-align: center;

  svg {
    font-size: 2rem;
  }
`;
