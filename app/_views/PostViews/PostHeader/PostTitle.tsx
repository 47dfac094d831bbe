import { useDialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { TitleInput } from 'app/_components/Post/PostFormFields/TitleInput';
import { decodeHTML } from 'lib/decodeHTML';
import { styled } from 'lib/styling';

/** A post's title, or the input for it. */
export function PostTitle() {
  const { mode, saved } = usePostContextState();
  const dialogTitleId = useDialogTitleId();
  if (!saved) return null;
  if (mode !== PostMode.view) return <TitleInput formId={saved.form?.id} />;
  return <Heading id={dialogTitleId}>{decodeHTML(saved.content?.title ?? '')}</Heading>;
}

const Heading = styled.h2`
  margin: 0;
  font-weight: 700;
  font-size: 1.625rem;
  line-height: 1.25;
  overflow-wrap: anywhere;
  text-wrap: pretty;
`;
