import { type ComponentType, createContext } from 'react';
import type { FieldProps } from '../FieldProps';

export type DashboardProps = Pick<FieldProps, 'options'>;

/** What the post's screen renders below the question. Fields can't import from screens. */
export const DashboardSlot = createContext<ComponentType<DashboardProps> | null>(null);
