/*
 * Fills the place of a failed image with an icon above a short message. `style` and `className`
 * reach the container, so the caller's size applies to the whole placeholder. Null or missing
 * `children` give the standard phrase; an empty string is kept and shows no text.
 */
import styled from '@emotion/styled';
import { faImage } from '@fortawesome/free-regular-svg-icons';
import { usePhrase } from 'lib/phrases/usePhrase';
import { neutral } from 'lib/theme/themed';
import type { CSSProperties, ReactNode } from 'react';
import { Glyph } from './Glyph';

interface MissingImageProps {
  /** The size that the image would have had. */
  style?: CSSProperties;
  className?: string;
  children?: ReactNode;
}

/** Placeholder with a message for an image that failed to load. */
export function MissingImage({ children, ...rest }: MissingImageProps) {
  const message = usePhrase('image_not_loaded');
  return (
    <Container {...rest}>
      <Glyph icon={faImage} />
      <span>{children ?? message}</span>
    </Container>
  );
}

/**
 * A span can stand wherever an image can, even in a paragraph. With `border-box`, a width of 200px
 * stays 200px, padding included.
 */
const Container = styled.span`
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
