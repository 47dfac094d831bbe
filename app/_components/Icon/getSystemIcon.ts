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

/** The icon of a line that the platform describes by an icon's name. */
export const getSystemIcon = (name: string) => definedSystemIcons.get(name) ?? unknown;
