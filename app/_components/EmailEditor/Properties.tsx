import { CustomEditor } from 'app/_components/FormElements/PenwickEditor/CustomEditor';
import { escapeHTML } from 'app/_helpers/escapeHTML';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { ComponentType } from 'react';
import { contentOptions } from './blockTypes';
import { type Block, isContentBlock, type LinkAction, type Values } from './design';
import type { ImageCallback } from './designEditor';
import {
  DEFAULT_FONT,
  DEFAULT_LINK_COLOR,
  DEFAULT_TEXT_COLOR,
  DEFAULT_WIDTH,
} from './exportDesign';
import { AlignField, ChoiceField, ColorField, Pair, TextField } from './fields';
import { ImageUpload } from './ImageUpload';

interface FormProps {
  values: Values;
  onChange: (values: Values) => void;
  uploadImage?: ImageCallback;
}

const pixels = (...sizes: number[]) => sizes.map((size) => `${size}px`);
const SPACINGS = pixels(0, 5, 10, 20, 30, 50);
const FONT_SIZES = pixels(12, 14, 16, 18, 22, 26, 32, 40);
const WIDTHS = [...pixels(500, 600, 700, 800), '100%'];
const FONTS: Record<string, string> = {
  [DEFAULT_FONT]: 'Arial',
  'georgia,times,serif': 'Georgia',
  'tahoma,arial,helvetica,sans-serif': 'Tahoma',
  'verdana,geneva,sans-serif': 'Verdana',
};

/** The props that bind a field to one text value. */
const bind = (
  { values, onChange }: FormProps,
  name: {
    [Name in keyof Values]-?: Values[Name] extends string | undefined ? Name : never;
  }[keyof Values],
) => ({ value: values[name], onChange: (value: string) => onChange({ [name]: value }) });

/** Edits the HTML of a heading or button as plain text. */
function LabelField({ values, onChange }: FormProps) {
  const { body } = new DOMParser().parseFromString(`<body>${values.text ?? ''}`, 'text/html');
  return (
    <TextField
      label="design_text"
      value={body.textContent}
      onChange={(text) => onChange({ text: escapeHTML(text) })}
    />
  );
}

const LinkField = ({
  link,
  onChange,
}: {
  link?: LinkAction;
  onChange: (link: LinkAction) => void;
}) => (
  <TextField
    label="design_link"
    placeholder="https://"
    value={link?.values?.href}
    onChange={(href) =>
      onChange({ ...link, name: 'web', values: { target: '_blank', ...link?.values, href } })
    }
  />
);

const FontFields = (form: FormProps) => (
  <Pair>
    <ChoiceField label="design_font_size" choices={FONT_SIZES} {...bind(form, 'fontSize')} />
    <ColorField label="design_text_color" {...bind(form, 'color')} />
  </Pair>
);

function TextForm(form: FormProps) {
  const { translate } = useTranslation();
  return (
    <>
      <CustomEditor
        label={translate('design_text')}
        disableAutocomplete
        pluginConfig={{ imageEnabled: false }}
        {...bind(form, 'text')}
      />
      <FontFields {...form} />
    </>
  );
}

const HeadingForm = (form: FormProps) => (
  <>
    <LabelField {...form} />
    <FontFields {...form} />
    <ChoiceField
      label="design_level"
      choices={['h1', 'h2', 'h3', 'h4']}
      nameOf={(level) => level.toUpperCase()}
      {...bind(form, 'headingType')}
    />
  </>
);

function ImageForm(form: FormProps) {
  const { values, onChange, uploadImage } = form;
  const { src, action } = values;
  // The stored size belongs to the previous image.
  const setUrl = (url: string) =>
    onChange({ src: { ...src, url, width: undefined, height: undefined } });
  return (
    <>
      {uploadImage && <ImageUpload upload={uploadImage} onUploaded={setUrl} />}
      <TextField
        label="design_image_url"
        placeholder="https://"
        value={src?.url}
        onChange={setUrl}
      />
      <TextField label="design_alt_text" {...bind(form, 'altText')} />
      <LinkField link={action} onChange={(link) => onChange({ action: link })} />
      <ChoiceField
        label="design_width"
        choices={['', '25%', '50%', '75%', '100%']}
        value={src?.maxWidth}
        onChange={(width) => onChange({ src: { ...src, maxWidth: width || undefined } })}
      />
    </>
  );
}

function ButtonForm(form: FormProps) {
  const { values, onChange } = form;
  const color = (name: 'color' | 'backgroundColor') => ({
    value: values.buttonColors?.[name],
    onChange: (value: string) =>
      onChange({ buttonColors: { ...values.buttonColors, [name]: value } }),
  });
  return (
    <>
      <LabelField {...form} />
      <LinkField link={values.href} onChange={(href) => onChange({ href })} />
      <Pair>
        <ColorField label="design_text_color" {...color('color')} />
        <ColorField label="design_background" {...color('backgroundColor')} />
      </Pair>
    </>
  );
}

const DividerForm = ({ values: { border }, onChange }: FormProps) => (
  <ColorField
    label="design_line_color"
    value={border?.borderTopColor}
    onChange={(borderTopColor) => onChange({ border: { ...border, borderTopColor } })}
  />
);

const HtmlForm = (form: FormProps) => (
  <TextField label="design_html" multiline minRows={6} {...bind(form, 'html')} />
);

function ContentForm(form: FormProps) {
  const { translate } = useTranslation();
  const names = new Map<string, string>(contentOptions.map((o) => [o.value, translate(o.label)]));
  return (
    <ChoiceField
      label="design_content"
      choices={[...names.keys()]}
      nameOf={(choice) => names.get(choice) ?? choice}
      {...bind(form, 'content_types')}
    />
  );
}

const forms = new Map<string, ComponentType<FormProps>>([
  ['text', TextForm],
  ['heading', HeadingForm],
  ['image', ImageForm],
  ['button', ButtonForm],
  ['divider', DividerForm],
  ['html', HtmlForm],
]);

export function BlockProperties({ block, ...form }: FormProps & { block: Block }) {
  const Form = isContentBlock(block) ? ContentForm : forms.get(block.type);
  if (!Form) return null;
  return (
    <>
      <Form {...form} />
      <ChoiceField label="design_spacing" choices={SPACINGS} {...bind(form, 'containerPadding')} />
      {Form !== DividerForm && <AlignField {...bind(form, 'textAlign')} />}
    </>
  );
}

/** For a row or a column. */
export const BoxProperties = (form: FormProps) => (
  <Pair>
    <ChoiceField label="design_spacing" choices={SPACINGS} {...bind(form, 'padding')} />
    <ColorField label="design_background" {...bind(form, 'backgroundColor')} />
  </Pair>
);

export function PageProperties({ isEmail, ...given }: FormProps & { isEmail: boolean }) {
  const values = { contentWidth: DEFAULT_WIDTH, textColor: DEFAULT_TEXT_COLOR, ...given.values };
  const form = { ...given, values };
  const { linkStyle, fontFamily } = values;
  return (
    <>
      <Pair>
        <ChoiceField label="design_width" choices={WIDTHS} {...bind(form, 'contentWidth')} />
        <ChoiceField
          label="design_font"
          choices={Object.keys(FONTS)}
          nameOf={(stack) => FONTS[stack] ?? stack}
          value={fontFamily?.value ?? DEFAULT_FONT}
          onChange={(value) => form.onChange({ fontFamily: { label: FONTS[value], value } })}
        />
        <ColorField label="design_text_color" {...bind(form, 'textColor')} />
        <ColorField
          label="design_link_color"
          value={linkStyle?.linkColor ?? DEFAULT_LINK_COLOR}
          onChange={(linkColor) => form.onChange({ linkStyle: { ...linkStyle, linkColor } })}
        />
      </Pair>
      <ColorField label="design_background" {...bind(form, 'backgroundColor')} />
      {isEmail && <TextField label="design_preheader" {...bind(form, 'preheaderText')} />}
    </>
  );
}
