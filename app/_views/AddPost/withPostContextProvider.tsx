import { ModalProvider } from 'app/_components/Modals/ModalProvider';
import { AddPostType } from 'app/_components/Post/AddPostType';
import { PostContextProvider } from 'app/_components/Post/PostContext/PostContextProvider';
import type { PreFilledPost } from 'app/_components/Post/PostContext/types';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { type ComponentType, type ReactElement, useState } from 'react';
import { DraftGuard } from './Drafts/DraftGuard';
import { isStored, useResumedPost } from './Drafts/useResumedPost';

export interface ComposerProps {
  type?: AddPostType;
  /** With an id, it is the saved draft. */
  preFilledPost?: PreFilledPost;
  hideTabs?: boolean;
}

/** Gives a composer its post context, and a dialog stack that can read that context. */
export function withPostContextProvider(Component: ComponentType<ComposerProps>) {
  return function Composer(props: ComposerProps): ReactElement {
    const { preFilledPost } = props;
    // Another prefilled post starts a new composer. The previous one saves its draft on unmount.
    const [opened, setOpened] = useState({ preFilledPost, key: 0 });
    if (opened.preFilledPost !== preFilledPost) setOpened({ preFilledPost, key: opened.key + 1 });
    return <OpenedComposer key={opened.key} {...props} />;
  };

  function OpenedComposer({ type: givenType, ...props }: ComposerProps) {
    const { preFilledPost } = props;
    const resumed = useResumedPost(preFilledPost);
    const type = resumed?.isPrivate ? AddPostType.Private : givenType;
    return (
      <PostContextProvider
        mode={PostMode.add}
        preFilledPost={preFilledPost}
        savedPost={isStored(preFilledPost) ? preFilledPost : null}
        resumed={resumed?.state}
        isPrivate={type === AddPostType.Private}
      >
        <DraftGuard isClone={isStored(preFilledPost) && !props.hideTabs} />
        <ModalProvider>
          <Component type={type} {...props} />
        </ModalProvider>
      </PostContextProvider>
    );
  }
}
