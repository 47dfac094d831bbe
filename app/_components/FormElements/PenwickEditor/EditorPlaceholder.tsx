import type { ReactNode } from 'react';
import { withWrapper } from '../withWrapper';

/** Has the editor's label and margins too, so that nothing moves when the editor arrives. */
export const EditorPlaceholder = withWrapper<{ children: ReactNode }>(({ children }) => children);
