import { useLatest } from 'app/_helpers/hooks/useLatest';
import { createContext, type ReactNode, useCallback, useContext, useMemo } from 'react';
import type { FileItem } from './fieldTypes/FileAttachments/FileItem';
import { usePostContextState } from './PostContext/PostContext';
import { PostStateAction } from './PostContext/reducer';

interface CoverChoice {
  checked: boolean;
  id: number;
  /** Leaves an existing cover alone, whether it is saved or only chosen. */
  setOnlyIfDefaultNotSet?: boolean;
}

export interface PostCover {
  isCover: (fileItem: FileItem) => boolean;
  onMakeCover: (choice: CoverChoice) => void;
}

const PostCoverContext = createContext<PostCover | undefined>(undefined);

/** The cover choice that all of a post's file lists share. `PostContextProvider` includes one. */
export function PostCoverContextProvider({ children }: { children: ReactNode }) {
  const { saved, state, dispatch } = usePostContextState();
  const chosenId = state.content?.coverAttachmentId;
  const savedUrl = saved?.content?.coverUrl;
  const hasCover = useLatest(Boolean(chosenId === undefined ? savedUrl : chosenId));

  const onMakeCover = useCallback(
    ({ checked, id, setOnlyIfDefaultNotSet }: CoverChoice) => {
      if (checked && setOnlyIfDefaultNotSet && hasCover.current) return;
      // Several uploads can ask before the next render.
      hasCover.current = checked;
      const contentUpdates = { coverAttachmentId: checked ? id : null };
      dispatch({ type: PostStateAction.updateContent, contentUpdates });
    },
    [dispatch, hasCover],
  );

  const value = useMemo<PostCover>(
    () => ({
      onMakeCover,
      isCover: ({ saved: file }) =>
        chosenId === undefined
          ? Boolean(savedUrl) && file.thumbnailUrl === savedUrl
          : file.id === chosenId,
    }),
    [onMakeCover, chosenId, savedUrl],
  );
  return <PostCoverContext value={value}>{children}</PostCoverContext>;
}

/** Undefined outside a post. */
export const usePostCoverContext = () => useContext(PostCoverContext);
