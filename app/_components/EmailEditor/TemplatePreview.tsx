/*
 * Turns a design and its replacements into HTML and shows it in a sandboxed page. An effect loads
 * the design into a fresh editor, exports it with the merge tags filled in, reports required
 * placeholders that the HTML lacks, then puts in the replacements. The result goes both to state
 * and to the caller. The effect depends on JSON texts, so a parent that passes new but equal
 * objects doesn't start another run.
 */
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { Translate, useTranslate } from 'app/_translate';
import { Spinner } from 'lib/components/Spinner';
import { styled, T6 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type Design, type DisplayMode, replaceBrivellContent } from './design';
import { createDesignEditor } from './designEditor';
import { inBraces, type MergeTags, type Replacement, replacePlaceholders } from './placeholders';
import { SandboxedPage } from './SandboxedPage';

interface TemplatePreviewProps {
  displayMode?: DisplayMode;
  designTemplate?: Design | null;
  /** `design` has its content blocks replaced by text, so don't store it. */
  onContentLoaded?: (html: string, design: Design) => void;
  replacements?: Replacement[];
  mergeTags?: MergeTags;
}

/** A design as finished HTML. Props are compared by content, so they may be written inline. */
export function TemplatePreview({
  displayMode = 'email',
  designTemplate,
  onContentLoaded,
  replacements = [],
  mergeTags = {},
}: TemplatePreviewProps) {
  const [previewContent, setPreviewContent] = useState('');
  const { enqueueError } = useErrorSnackbar();
  const title = useTranslate({ id: 'design_preview' });

  // As an effect event it reads the latest props and callback without making them dependencies of
  // the effect.
  const render = useEffectEvent((shouldReport: boolean) => {
    if (!designTemplate) return;
    const editor = createDesignEditor(displayMode).api;
    editor.loadDesign(replaceBrivellContent({ designTemplate }));
    editor.exportHtml(
      ({ html, design }) => {
        // This must look at the HTML before the replacements go in, because a placeholder that was
        // replaced can no longer be found.
        for (const { placeholder, required } of shouldReport ? replacements : []) {
          if (!required || html.includes(placeholder)) continue;
          enqueueError(<Translate id="design_missing_placeholder" extraProps={{ placeholder }} />);
        }
        const result = replacePlaceholders(html, replacements);
        setPreviewContent(result);
        onContentLoaded?.(result, design);
      },
      { mergeTags: inBraces(mergeTags) },
    );
  });

  // A design's problems are reported once, not again when the posts arrive.
  const reported = useRef('');
  // The replacement's HTML is left out on purpose: when it changes from '' to 'Late post',
  // `inputText` differs and the preview is rendered again, but `designText` stays equal and
  // nothing is reported twice.
  const placeholders = replacements.map(({ placeholder, required }) => [placeholder, required]);
  const designText = JSON.stringify([designTemplate, placeholders]);
  const inputText = JSON.stringify([displayMode, mergeTags, replacements]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the texts stand for the props' content
  useEffect(() => {
    render(reported.current !== designText);
    reported.current = designText;
  }, [designText, inputText]);

  if (!designTemplate) {
    return (
      <Missing>
        <Translate id="design_missing" />
      </Missing>
    );
  }
  // The content is '' until the effect has run, so the first render shows the spinner.
  return (
    <Box>
      {previewContent ? (
        <SandboxedPage title={title} html={previewContent} />
      ) : (
        <Spinner size={80} isRelative text={<Translate id="design_loading" />} />
      )}
    </Box>
  );
}

const Box = styled.div`
  min-height: 20rem;
  color: ${neutral(600)};
`;

const Missing = styled(T6.withComponent('p'))`
  margin: 0;
  padding: 2rem 0.5rem;
  text-align: center;
`;
