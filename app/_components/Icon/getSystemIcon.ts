import { faQuestion } from '@fortawesome/free-solid-svg-icons';
import { findIcon } from 'lib/icons/findIcon';
import { iconInStyle, type StyledIcon } from 'lib/icons/iconStyle';
import { systemIcons } from 'lib/icons/systemIcons';

const unknown = iconInStyle('regular', faQuestion);

const definedSystemIcons = new Map<string, StyledIcon>(
  Object.keys(systemIcons.solid).map((name) => [name, findIcon(systemIcons, name) ?? unknown]),
);

/** The icon of a line that the platform describes by an icon's name. */
export const getSystemIcon = (name: string) => definedSystemIcons.get(name) ?? unknown;
