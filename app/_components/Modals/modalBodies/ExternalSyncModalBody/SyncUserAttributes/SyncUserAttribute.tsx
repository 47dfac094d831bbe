import { faTrashCan } from '@fortawesome/free-solid-svg-icons';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Input } from 'app/_components/FormElements/Input';
import { ProfileAttributeDropdown } from 'app/_components/ProfileAttributeDropdown/ProfileAttributeDropdown';
import { useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { SyncUserAttribute as Mapping } from 'app/vantor/hooks/settings/query/ExternalSync';
import { Icon } from 'lib/components/Icon';
import { FixedText, Row } from '../rowList';

interface SyncUserAttributeProps {
  userAttribute: Mapping;
  onRemove: () => void;
  onUpdate: (changed: Partial<Mapping>) => void;
  /** The profile fields of all rows. */
  suppressionList: readonly string[];
}

/** Fills one profile field from a directory attribute. */
export function SyncUserAttribute({
  userAttribute: { profileFormKey, syncKey, required, custom },
  onRemove,
  onUpdate,
  suppressionList,
}: SyncUserAttributeProps) {
  const { translate } = useTranslation();
  const remove = useTranslate({ id: 'remove' });
  return (
    <Row isIncomplete={!profileFormKey || !syncKey}>
      {custom ? (
        <FixedText>{profileFormKey}</FixedText>
      ) : (
        <ProfileAttributeDropdown
          name="profileFormKey"
          value={profileFormKey}
          suppressionList={suppressionList}
          onChange={({ target }) => onUpdate({ profileFormKey: target.value })}
        />
      )}
      <Input
        label={translate('sync_key')}
        name="syncKey"
        disabled={custom}
        value={custom ? translate('sync_key_fixed', { key: syncKey }) : syncKey}
        onChange={({ target }) => onUpdate({ syncKey: target.value })}
      />
      <Checkbox
        inlineLabel
        noBorder
        fullWidth={false}
        label={translate('required')}
        name="required"
        checked={required}
        onChange={({ target }) => onUpdate({ required: target.checked })}
      />
      <Icon icon={faTrashCan} title={remove} onClick={onRemove} />
    </Row>
  );
}
