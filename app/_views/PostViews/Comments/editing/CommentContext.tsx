import type { CommentNode } from 'app/vantor/hooks/posts/query/postComments/commentTree';
import { createContext, type ReactNode, use } from 'react';
import { ModeTypes } from './commentState';
import { useEditingState } from './GlobalCommentContext';

const CommentContext = createContext<CommentNode | null>(null);

interface ProviderProps {
  comment: CommentNode;
  children: ReactNode;
}

/** Names the comment for its content, footer and menu. Its editing state is kept by the thread. */
export const CommentContextProvider = ({ comment, children }: ProviderProps) => (
  <CommentContext value={comment}>{children}</CommentContext>
);

/** The enclosing comment and its mode. Typing doesn't re-render the caller. */
export function useCommentContext() {
  const saved = use(CommentContext);
  if (!saved) throw new Error('CommentContextProvider is missing');
  const mode = useEditingState(({ activeCommentId, globalMode }) =>
    activeCommentId === saved.id ? globalMode : ModeTypes.view,
  );
  return { saved, mode };
}
