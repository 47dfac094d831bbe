import { faFloppyDisk } from '@fortawesome/free-solid-svg-icons';
import { ColorPicker } from 'app/_components/ColorPicker/ColorPicker';
import { toColorText } from 'app/_components/ColorPicker/colorValue';
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Input } from 'app/_components/FormElements/Input';
import { CustomEditor } from 'app/_components/FormElements/PenwickEditor/CustomEditor';
import { Radio } from 'app/_components/FormElements/Radio';
import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import { IconPickerWithUpload } from 'app/_components/IconPicker/IconPickerWithUpload';
import { Action, Actions, CancelAction } from 'app/_components/Modals/modalBodies/actions';
import { NobodyYet } from 'app/_components/NobodyYet';
import { ProfileAttributeDropdown } from 'app/_components/ProfileAttributeDropdown/ProfileAttributeDropdown';
import { useSaveFailure } from 'app/_components/useSaveFailure';
import { focusFirstField } from 'app/_helpers/focusFirstField';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { BadgeSettings } from 'app/vantor/hooks/badges/mutations/badgeChange';
import { useCreateBadge } from 'app/vantor/hooks/badges/mutations/useCreateBadge';
import { useUpdateBadge } from 'app/vantor/hooks/badges/mutations/useUpdateBadge';
import {
  type Badge,
  type BadgeMeta,
  useFetchBadge,
} from 'app/vantor/hooks/badges/query/useAllBadges';
import { styled } from 'lib/styling';
import { useMemo, useRef, useState } from 'react';

interface EditedBadge extends Omit<Badge, 'id' | '__typename' | 'svgIcon'> {
  svgIcon: (SvgIcon & { __typename?: string }) | null;
}

const newBadge: EditedBadge = {
  iconUrl: '',
  svgIcon: null,
  name: '',
  description: '',
  associationType: 'manual',
  meta: {},
};

const fieldsOf = ({ id: _, __typename: __, svgIcon = null, ...settings }: Badge): EditedBadge => ({
  ...settings,
  svgIcon,
});

/** Without a name there is no icon. */
const toSettings = ({ svgIcon, ...badge }: EditedBadge): BadgeSettings =>
  svgIcon?.name ? { ...badge, svgIcon: { ...svgIcon, name: svgIcon.name } } : badge;

/** Whether a badge that goes with an attribute can have holders. */
export const hasRule = (meta?: BadgeMeta | null) =>
  Boolean(meta?.attributeName && meta.attributeValue);

interface BadgeAddEditModeProps {
  /** Without it, a new badge is created. */
  badge?: Badge;
  /** Called after a save too. */
  onCancel: () => void;
}

/** Creates or edits a badge. A refused one stays as it was entered. */
export function BadgeAddEditMode({ badge, onCancel }: BadgeAddEditModeProps) {
  const { translate } = useTranslation();
  const stored = useMemo(() => (badge ? fieldsOf(badge) : newBadge), [badge]);
  const [badgeId, setBadgeId] = useState(badge?.id);
  const fetchBadge = useFetchBadge();
  const { fields, edit, save, isSaving } = useEditedRecord(stored, {
    name: `badge ${badgeId ?? 'new'}`,
    editInstead: setBadgeId,
    refresh: async () => {
      const latest = badgeId && (await fetchBadge(badgeId));
      return latest ? fieldsOf(latest) : undefined;
    },
  });
  const attribute = useRef<HTMLDivElement>(null);
  const { attempt, failure } = useSaveFailure();
  const { createBadge } = useCreateBadge();
  const { updateBadge } = useUpdateBadge({ badgeId: badgeId ?? 0 });
  const changeMeta = (changes: BadgeMeta) =>
    edit((current) => ({ meta: { ...current.meta, ...changes } }));

  const saveAndClose = async () => {
    const isSaved = await attempt(() =>
      save((_changes, latest) => (badgeId ? updateBadge : createBadge)(toSettings(latest))),
    );
    if (isSaved) onCancel();
  };

  const { name, description, associationType, iconUrl, svgIcon } = fields;
  const meta = fields.meta ?? {};
  return (
    <Form>
      <IconPickerWithUpload
        iconUrl={iconUrl}
        svgIcon={svgIcon}
        onChange={(url, icon) => edit({ iconUrl: url, svgIcon: icon ?? null })}
      />
      <Input
        label={translate('name')}
        value={name}
        onChange={({ target }) => edit({ name: target.value })}
      />
      <CustomEditor
        label={translate('description')}
        value={description}
        onChange={(html: string) => edit({ description: html })}
      />
      <Radio
        aria-label={translate('badge_association')}
        options={[
          { value: 'manual', label: translate('manual') },
          { value: 'user_attribute', label: translate('user_attributes') },
        ]}
        value={associationType}
        onChange={(_, value) => edit({ associationType: value as EditedBadge['associationType'] })}
      />
      {associationType === 'user_attribute' && (
        <Attribute ref={attribute}>
          <ProfileAttributeDropdown
            name="attributeName"
            value={meta.attributeName ?? ''}
            onChange={({ target }) => changeMeta({ attributeName: target.value })}
          />
          <Input
            label={translate('user_attribute_value')}
            value={meta.attributeValue ?? ''}
            onChange={({ target }) => changeMeta({ attributeValue: target.value })}
          />
        </Attribute>
      )}
      <Checkbox
        inlineLabel
        label={translate('optional_highlight_label')}
        checked={Boolean(meta.profileHighlight)}
        onChange={() => changeMeta({ profileHighlight: !meta.profileHighlight })}
      />
      {meta.profileHighlight && (
        <ColorPicker
          required
          label={translate('optional_highlight_color_label')}
          value={meta.profileHighlightColor}
          onChange={(color) => changeMeta({ profileHighlightColor: toColorText(color) })}
        />
      )}
      {associationType === 'user_attribute' && !hasRule(meta) && (
        <NobodyYet
          message={translate('badge_for_nobody')}
          remedy={translate('badge_choose_attribute')}
          onChoose={() => focusFirstField(attribute.current)}
        />
      )}
      {failure}
      <Actions>
        <CancelAction onClick={onCancel} />
        <Action
          text={translate('save')}
          rightIcon={faFloppyDisk}
          loading={isSaving}
          onClick={saveAndClose}
        />
      </Actions>
    </Form>
  );
}

const Form = styled.div`
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  gap: 0.75rem;
`;

const Attribute = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fit, minmax(min(14rem, 100%), 1fr));
  align-items: end;
  gap: 0.5rem;
`;
