import { faFilter } from '@fortawesome/free-solid-svg-icons';
import { useModal } from 'app/_components/Modals/ModalContext';
import type { ModalType } from 'app/_components/Modals/ModalType';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Glyph } from 'lib/components/Glyph';
import { Icon } from 'lib/components/Icon';
import { iconInStyle } from 'lib/icons/iconStyle';
import { styled, TBadge } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { KeywordInput } from './KeywordInput';

const filterIcon = iconInStyle('regular', faFilter);

interface ProfileFilterButtonProps {
  selectedFieldsCount: number;
  /** The dialog reads and changes the filter through its screen's context. */
  modalType: (typeof ModalType)['learnersFilter' | 'trainingDashboardLearners' | 'taskUserFilter'];
}

/** Opens the dialog that filters members by profile fields, and counts the chosen fields. */
export function ProfileFilterButton({ selectedFieldsCount, modalType }: ProfileFilterButtonProps) {
  const { translate } = useTranslation();
  const { openModal } = useModal();
  const title = (
    <>
      <Glyph icon={filterIcon} /> <Translate id="filter_learners" />
    </>
  );
  return (
    <Anchor>
      <Icon
        icon={filterIcon}
        title={translate('filter_learners')}
        onClick={() => openModal(modalType, { title }, {})}
      />
      {selectedFieldsCount > 0 && <Badge>{selectedFieldsCount}</Badge>}
    </Anchor>
  );
}

interface InputWithProfileFilterProps extends ProfileFilterButtonProps {
  /** Debounced. */
  onChange: (text: string) => void;
  inputPlaceholderId?: PhraseId;
  hideProfileFilter?: boolean;
}

/** A search box with the profile filter's button at its end. */
export const InputWithProfileFilter = ({
  onChange,
  inputPlaceholderId,
  hideProfileFilter = false,
  ...filter
}: InputWithProfileFilterProps) => (
  <KeywordInput
    onChange={onChange}
    placeholderId={inputPlaceholderId}
    endAdornment={!hideProfileFilter && <ProfileFilterButton {...filter} />}
  />
);

const Anchor = styled.div`
  position: relative;
`;

const Badge = styled(TBadge)`
  position: absolute;
  top: -0.25rem;
  right: -0.25rem;
  padding: 0.1875rem 0.375rem;
  border-radius: 1rem;
  background: ${neutral(700)};
  color: ${({ theme }) => theme.color.white};
  pointer-events: none;
`;
