import {
  faAddressBook,
  faAt,
  faBriefcase,
  faBuilding,
  faCircleDot,
  faEarthAmericas,
  faEnvelope,
  faFile,
  faFileImage,
  faLocationDot,
  faMobileScreenButton,
  faPhone,
  faTag,
  type IconDefinition,
} from '@fortawesome/free-solid-svg-icons';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { Profile } from 'app/vantor/hooks/user/query/Profile';
import { UserProfileAttribute } from './UserProfileAttribute';

const fieldNameIconMap: Record<string, IconDefinition> = {
  office_number: faPhone,
  mobile_number: faMobileScreenButton,
  company: faBriefcase,
  location: faLocationDot,
  biography: faAddressBook,
  alias: faTag,
  email: faEnvelope,
  external_user: faEarthAmericas,
  my_office: faBuilding,
};

const fieldTypeIconMap: Record<string, IconDefinition> = {
  atoms: faFile,
  images: faFileImage,
  mention: faAt,
};

/** These are shown on the cover and in the email row. */
const excludeFormNames = ['job_title', 'email'];

const isEmpty = (value: unknown) => !value || (Array.isArray(value) && !value.length);

/** The row of one profile field, unless it is empty. */
export function CustomFieldUserProfileAttribute({
  field: { name, type, label },
  user,
}: {
  field: FormField;
  user: Profile;
}) {
  const value = user.customFormFields?.[name]?.value;
  if (isEmpty(value) || excludeFormNames.includes(name)) return null;
  const icon = fieldNameIconMap[name] ?? fieldTypeIconMap[type] ?? faCircleDot;
  return (
    <ShowHideWrapper id={`profile-field-${name}-view`} variant="inner">
      <UserProfileAttribute {...{ icon, name, type, value }} label={label.post} />
    </ShowHideWrapper>
  );
}
