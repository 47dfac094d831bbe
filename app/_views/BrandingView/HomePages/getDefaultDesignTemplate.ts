import type { Design } from 'app/_components/EmailEditor/design';
import { logoValues, meta, movable } from 'app/_components/EmailEditor/templateValues';

const anywhere = {
  ...movable,
  displayCondition: null,
  anchor: '',
  hideDesktop: false,
};

const font = { label: 'Arial', value: 'arial,helvetica,sans-serif' };
const noImage = { url: '' };
const linkStyle = {
  linkColor: '#0000ee',
  linkUnderline: true,
  linkHoverColor: '#0000ee',
  linkHoverUnderline: true,
};
const centred = {
  textAlign: 'center',
  lineHeight: '140%',
  containerPadding: '10px',
  linkStyle,
};

/** Used only if the design is ever shown as a popup. */
const popup = {
  popupPosition: 'center',
  popupWidth: '600px',
  popupHeight: 'auto',
  popupBackgroundColor: '#FFFFFF',
  popupOverlayColor: 'rgba(0, 0, 0, 0.1)',
  popupCloseButton: {
    position: 'top-right',
    iconColor: '#000000',
    backgroundColor: '#DDDDDD',
    action: { name: 'close_popup' },
  },
  borderRadius: '10px',
};

interface Texts {
  logoUrl?: string;
  /** HTML, like the paragraph. */
  headerText: string;
  homeIntroParagraph: string;
}

/** The home page that administrators can start from: logo, greeting and a paragraph. */
export function getDefaultDesignTemplate({ logoUrl, headerText, homeIntroParagraph }: Texts) {
  const paragraph = `<p style="font-size: 14px; line-height: 140%;">${homeIntroParagraph}</p>`;
  const contents = [
    {
      id: 'home-logo',
      type: 'image',
      values: {
        ...anywhere,
        ...logoValues(logoUrl),
        containerPadding: '30px',
        altText: 'App Logo',
      },
    },
    {
      id: 'home-heading',
      type: 'heading',
      values: {
        ...anywhere,
        ...meta('u_content_heading'),
        ...centred,
        headingType: 'h1',
        fontSize: '22px',
        fontFamily: font,
        text: headerText,
      },
    },
    {
      id: 'home-text',
      type: 'text',
      values: { ...anywhere, ...meta('u_content_text'), ...centred, text: paragraph },
    },
  ];
  const column = {
    id: 'home-column',
    contents,
    values: { ...meta('u_column', 2), padding: '0px', borderRadius: '0px' },
  };
  const row = {
    id: 'home-row',
    cells: [1],
    columns: [column],
    values: {
      ...anywhere,
      ...meta('u_row', 2),
      padding: '0px',
      backgroundColor: '',
      backgroundImage: noImage,
    },
  };
  const body = {
    id: 'home-body',
    rows: [row],
    values: {
      ...popup,
      _meta: { htmlID: 'u_body', htmlClassNames: 'u_body' },
      textColor: '#000000',
      fontFamily: font,
      contentWidth: '500px',
      contentAlign: 'center',
      contentVerticalAlign: 'center',
      backgroundColor: 'transparent',
      backgroundImage: noImage,
      preheaderText: '',
      linkStyle,
    },
  };
  const design: Design = {
    schemaVersion: 9,
    counters: {
      u_row: 2,
      u_column: 2,
      u_content_html: 1,
      u_content_text: 1,
      u_content_image: 1,
      u_content_heading: 1,
    },
    body,
  };
  return design;
}
