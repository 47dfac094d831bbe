import {
  faBan,
  faPlus,
  faSpinner,
  faUsers,
  type IconDefinition,
} from '@fortawesome/free-solid-svg-icons';
import { ProfileIcon } from 'app/_components/elements/ProfileIcon';
import type { AvatarUser } from 'app/_components/elements/UserAvatar';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import type { SvgIcon } from 'app/_components/Icon/svgIcon';
import { announced } from 'app/_helpers/announce';
import { Translate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import type { ComponentType } from 'react';
import type { PickerRow } from './entries';

interface OptionProps {
  option: PickerRow;
  /** True for a row in the list, false for a chip in the field. */
  listOption: boolean;
}

interface IconData {
  name?: string;
  iconUrl?: string | null;
  svgIcon?: SvgIcon | null;
  iconName?: string | null;
}

const AVATAR_SIZE = 25;
const IMAGE_SIZE = 64;

function AutoCompleteUserOption({ option }: OptionProps) {
  const user: AvatarUser = option.typeSpecificProps ?? {};
  return (
    <>
      <ProfileIcon user={user} size={AVATAR_SIZE} aria-hidden />
      <Text>{option.label}</Text>
    </>
  );
}

const AutoCompleteGroupOption = ({ option }: OptionProps) => (
  <>
    <LargeGlyph icon={faUsers} />
    <Text>{String(option.typeSpecificProps?.name)}</Text>
  </>
);

/** Rooms, badges and links have their own icon. */
function AutoCompleteIconOption({ option }: OptionProps) {
  const { name, iconUrl, svgIcon, iconName }: IconData = option.typeSpecificProps ?? {};
  const icon = svgIcon ?? (iconName ? { name: iconName } : null);
  return (
    <>
      <IconImageSvgPreview src={iconUrl} svgIcon={icon} size={IMAGE_SIZE} />
      <Text>{option.type === 'link' ? option.label : name}</Text>
    </>
  );
}

const AutoCompleteHashtagOption = ({ option }: OptionProps) => <Text># {option.label}</Text>;

const PlaceholderOption = ({ option }: OptionProps) => {
  const isLoader = option.id === 'loader';
  return (
    <>
      <LargeGlyph icon={isLoader ? faSpinner : faBan} spin={isLoader} />
      <Text ref={isLoader ? undefined : announced}>{option.label}</Text>
    </>
  );
};

const CreateOption = ({ option, listOption }: OptionProps) =>
  listOption ? (
    <>
      <Text>
        <Translate id="picker_add" extraProps={{ text: option.label }} />
      </Text>
      <RightGlyph icon={faPlus} />
    </>
  ) : (
    <Text>{option.label}</Text>
  );

const optionComponentMap: Partial<
  Record<NonNullable<PickerRow['type']>, ComponentType<OptionProps>>
> = {
  user: AutoCompleteUserOption,
  group: AutoCompleteGroupOption,
  room: AutoCompleteIconOption,
  badge: AutoCompleteIconOption,
  link: AutoCompleteIconOption,
  hashtag: AutoCompleteHashtagOption,
  unknown: CreateOption,
  'menu-placeholder': PlaceholderOption,
};

/** Renders an entry according to its type. */
export function AutoCompleteOption({ option, listOption }: OptionProps) {
  const Content = option.type && optionComponentMap[option.type];
  return Content ? <Content {...{ option, listOption }} /> : <Text>{option.label}</Text>;
}

const Text = styled.span`
  overflow: hidden;
  text-overflow: ellipsis;
`;

const LargeGlyph = styled(Glyph)<{ icon: IconDefinition }>`
  flex: none;
  font-size: 1.25rem;
`;

const RightGlyph = styled(LargeGlyph)`
  margin-left: auto;
`;
