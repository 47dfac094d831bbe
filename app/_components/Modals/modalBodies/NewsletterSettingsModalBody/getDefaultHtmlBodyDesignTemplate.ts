/*
 * Builds the design that a newsletter starts with, as plain data for the e-mail editor. One row
 * with one column holds the logo, a text block with the posts placeholder, and a closing line. The
 * placeholder is later replaced by the rendered posts.
 */
import type { Design } from 'app/_components/EmailEditor/design';
import { logoValues, meta, movable } from 'app/_components/EmailEditor/templateValues';
import { NEWSLETTER_LIST_PLACEHOLDER } from 'app/types/placeholders';

const linkStyle = {
  body: true,
  linkColor: '#000000',
  linkUnderline: false,
  linkHoverColor: '#0000ee',
  linkHoverUnderline: true,
};

/**
 * The number tells text blocks apart and has to be unique within the design. The given values are
 * spread last, so they win over the shared ones.
 */
const text = (number: number, values: object) => ({
  type: 'text',
  values: {
    ...movable,
    ...meta('u_content_text', number),
    linkStyle: { ...linkStyle, body: false, inherit: true },
    ...values,
  },
});

/** The design of a new newsletter: the logo, the posts and a closing line. */
export function getDefaultHtmlBodyDesignTemplate(appLogo?: string): Design {
  const logo = {
    type: 'image',
    values: { ...logoValues(appLogo), containerPadding: '10px', altText: '' },
  };
  const posts = text(1, {
    containerPadding: '10px',
    textAlign: 'left',
    lineHeight: '140%',
    text: `<p style="font-size: 14px; line-height: 140%;">${NEWSLETTER_LIST_PLACEHOLDER}</p>`,
  });
  const ending = text(2, {
    containerPadding: '5px 10px 10px',
    textAlign: 'center',
    lineHeight: '160%',
    text: '<p style="line-height: 160%;"><span style="font-size: 18px; color: #505050;">End of the posts</span></p>',
  });
  // One cell for the one column; the order of contents is the order in the mail.
  const row = {
    cells: [1],
    columns: [{ contents: [logo, posts, ending], values: meta('u_column') }],
    values: { ...movable, ...meta('u_row'), padding: '10px', backgroundColor: 'transparent' },
  };
  const values = {
    _meta: { htmlID: 'u_body', htmlClassNames: 'u_body' },
    contentWidth: '600px',
    contentAlign: 'center',
    textColor: '#000000',
    fontFamily: { label: 'Tahoma', value: 'tahoma,arial,helvetica,sans-serif' },
    backgroundColor: 'transparent',
    preheaderText: '',
    linkStyle,
  };
  // The counters match the blocks above: one row, one column, one image and two texts. A third
  // text block would need number 3 and a u_content_text of 3.
  return {
    schemaVersion: 9,
    counters: { u_row: 1, u_column: 1, u_content_image: 1, u_content_text: 2 },
    body: { rows: [row], values },
  };
}
