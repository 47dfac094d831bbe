import { Checkbox, CheckboxVariant } from 'app/_components/FormElements/Checkbox';
import { usePostContextState } from 'app/_components/Post/PostContext/PostContext';
import { PostMode } from 'app/_components/Post/PostContext/types';
import { Translate } from 'app/_translate';
import { useForm } from 'app/vantor/hooks/forms/query/useForm';
import { useDisableComments } from 'app/vantor/hooks/posts/mutations/useDisableComments';
import { useEnableComments } from 'app/vantor/hooks/posts/mutations/useEnableComments';
import { styled } from 'lib/styling';
import { MaxWidthContainer } from './MaxWidthContainer';
import { useIsAllowedToEdit } from './useIsAllowedToEdit';

/** Lets a post's editors open or close its comments. */
export function EnableCommentsToggle({ postId }: { postId: number }) {
  const { mode, saved, isUnpublished } = usePostContextState();
  const isAllowedToEdit = useIsAllowedToEdit();
  const { enableComments } = useEnableComments({ postId });
  const { disableComments } = useDisableComments({ postId });
  // Wait for the form, or the switch would jump down when the fields render.
  const { data: form } = useForm({ formId: saved?.form?.id });
  if (mode !== PostMode.view || isUnpublished || !isAllowedToEdit || !form) return null;
  return (
    <Row>
      <Checkbox
        inlineLabel
        variant={CheckboxVariant.switch}
        label={<Translate id="enable_comments" />}
        checked={!saved?.prohibitComments}
        onChange={() => (saved?.prohibitComments ? enableComments() : disableComments())}
      />
    </Row>
  );
}

const Row = styled(MaxWidthContainer)`
  margin-top: 1rem;
  width: fit-content;
`;
