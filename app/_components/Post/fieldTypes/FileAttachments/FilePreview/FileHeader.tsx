/*
 * Lays out the top row of a file's card: its icon, its name above its size, and then any controls
 * passed as children.
 */
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import type { ReactNode } from 'react';
import { FileName, HeaderRow, KindIcon, Names, Size } from './cardParts';

interface FileHeaderProps {
  icon: IconDefinition;
  name: string;
  size?: string | null;
  /** The actions. */
  children?: ReactNode;
}

export const FileHeader = ({ icon, name, size, children }: FileHeaderProps) => (
  <HeaderRow>
    <KindIcon icon={icon} />
    <Names>
      <FileName>{name}</FileName>
      <Size>{size}</Size>
    </Names>
    {children}
  </HeaderRow>
);
