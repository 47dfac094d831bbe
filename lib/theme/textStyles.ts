import styled from '@emotion/styled';
import { themeOf } from './themed';

const text = (weight: string | number, size: string, lineHeight: string) => styled.span`
  font-family: ${(props) => themeOf(props).font.family};
  font-style: ${(props) => themeOf(props).font.style};
  font-weight: ${weight};
  font-size: ${size};
  line-height: ${lineHeight};
`;

export const T1 = text('bold', '2.25rem', '2.5rem');
export const T2 = text(600, '2.25rem', '2.5rem');
export const T3 = text('bold', '1.5rem', '2rem');
export const T4 = text(600, '1.125rem', '1.5rem');
export const T5 = text('bold', '0.875rem', '1rem');
export const T6 = text(600, '0.875rem', '1.25rem');
export const T7 = text('bold', '0.75rem', '1rem');
export const TBadge = text('bold', '0.75rem', '0.75rem');
export const TInput = text('normal', '0.9625rem', '1.25rem');
