/*
 * Renders one full-width button per prerequisite, with its `alt_post_id` and a completed or
 * incomplete label, above a close button. A click on a row goes through `open`, which navigates to
 * that prerequisite's route and then closes the dialog. Nothing is fetched or stored here: the
 * list arrives as a prop, and an empty one leaves just the close button.
 */
import { faFile } from '@fortawesome/free-regular-svg-icons';
import { history } from 'app/_helpers/history';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Icon } from 'lib/components/Icon';
import { styled, T5, T6 } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { Action, Actions } from './actions';

/** Satisfied by any post with this `alt_post_id`. */
export interface Prerequisite {
  prereq_id: number;
  alt_post_id: string;
  /**
   * Left out, it counts as incomplete, since the label tests plain truthiness.
   */
  completed?: boolean;
}

export interface PrerequisitesProps {
  prerequisites: readonly Prerequisite[];
}

/** Lists a post's prerequisites and whether the member has completed each. */
export default function PrerequisitesModalBody({
  prerequisites,
  closeModal,
}: PrerequisitesProps & { closeModal: () => void }) {
  const { translate } = useTranslation();
  const open = (id: string) => {
    // Encoding keeps the id a single path segment: "A/1 b" becomes "A%2F1%20b", where a bare slash
    // would split the route.
    history.push(`/prerequisites/${encodeURIComponent(id)}`);
    closeModal();
  };
  return (
    <>
      {prerequisites.map(({ prereq_id, alt_post_id, completed }) => (
        <Row key={prereq_id} type="button" onClick={() => open(alt_post_id)}>
          <FileIcon icon={faFile} />
          <Names>
            <T5>{alt_post_id}</T5>
            <State>
              {completed ? translate('status_completed') : translate('status_incomplete')}
            </State>
          </Names>
        </Row>
      ))}
      <Actions>
        <Action secondary onClick={closeModal} text={translate('close_dialog')} />
      </Actions>
    </>
  );
}

const Row = styled.button`
  display: flex;
  align-items: center;
  margin-bottom: 0.5rem;
  padding: 0.5rem 0.5rem 0.5rem 0;
  width: 100%;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 0.375rem;
  background: none;
  color: ${({ theme }) => theme.color.neutral[600]};
  text-align: left;
  cursor: pointer;

  &:hover {
    background: ${({ theme }) => theme.color.neutral[100]};
  }
`;

const FileIcon = styled(Icon)`
  color: ${brandTextColor('primary')};
`;

/**
 * `min-width: 0` lets this flex item shrink below its content's width, so a long id without spaces
 * breaks inside the row.
 */
const Names = styled.span`
  display: flex;
  flex-direction: column;
  min-width: 0;
  overflow-wrap: anywhere;
`;

const State = styled(T6)`
  color: ${({ theme }) => theme.color.neutral[500]};
`;
