/*
 * Props shared by the desktop and mobile sidebars.
 */
import type { ReactNode } from 'react';
import type { useDrawerContext } from '../DrawerContext/DrawerContext';

export interface SidebarVariantProps {
  /**
   * Non-null, so whoever renders a variant must rule out a missing context first.
   */
  drawers: NonNullable<ReturnType<typeof useDrawerContext>>;
  /** The menu. */
  children: ReactNode;
}
