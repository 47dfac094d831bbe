import { faQuestion } from '@fortawesome/free-solid-svg-icons';
import { iconInStyle, type StyledIcon } from 'lib/icons/iconStyle';
import { systemIcons } from 'lib/icons/systemIcons';

const unknown = iconInStyle('regular', faQuestion);

const definedSystemIcons = new Map<string, StyledIcon>(
  Object.entries(systemIcons).map(([name, { solid, regular }]) => [
    name,
    iconInStyle('regular', solid, regular),
  ]),
);

/** Looks up an icon by the name that the platform sends; unknown names get a question mark. */
export const getSystemIcon = (name: string) => definedSystemIcons.get(name) ?? unknown;
