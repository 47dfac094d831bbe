import { FALLBACK_LOGO_SRC } from 'lib/config';

/** Values that the designs shipped with the app have in common. */
export const movable = {
  selectable: true,
  draggable: true,
  duplicatable: true,
  deletable: true,
  hideable: true,
};

export const meta = (className: string, number = 1) => ({
  _meta: { htmlID: `${className}_${number}`, htmlClassNames: className },
});

export const logoValues = (appLogo?: string) => ({
  ...movable,
  ...meta('u_content_image'),
  textAlign: 'center',
  src: { url: appLogo || FALLBACK_LOGO_SRC, width: 455, height: 100 },
  action: { name: 'web', values: { href: '', target: '_blank' } },
});
