import { type Design, replaceBrivellContent } from 'app/_components/EmailEditor/design';
import { exportDesign, hasUnknownBlocks } from 'app/_components/EmailEditor/exportDesign';
import { TemplatePreview } from 'app/_components/EmailEditor/TemplatePreview';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { BuilderContent as StoredPage } from '../../HomePage/contentTypes/BuilderContent';
import { useMemberMergeTags } from '../../useMemberMergeTags';
import { useBlocks } from '../useBlocks';
import { type BlockEditorProps, EditButton } from '../withBuildComponentWrapper';

const EMPTY: Design = {};

/** Leaves the merge tags in: each reader's own values are filled in when the page is shown. */
const exportPage = (designTemplate: Design) =>
  exportDesign(replaceBrivellContent({ designTemplate }), 'web');

const isExportable = (designTemplate: Design) =>
  Boolean(designTemplate.body) && !hasUnknownBlocks(replaceBrivellContent({ designTemplate }));

export function BuilderContent({ blockId, htmlTemplate, ...stored }: BlockEditorProps) {
  const designTemplate = stored.designTemplate ?? EMPTY;
  const latestDesign = useLatest(designTemplate);
  const { updateProps, fillInProps } = useBlocks();
  const { openModal } = useModal();
  const mergeTags = useMemberMergeTags();

  // If an export would lose content, the stored HTML stays until the design is edited.
  const keepsHtml = Boolean(htmlTemplate) && !isExportable(designTemplate);
  const html = useMemo(() => exportPage(designTemplate), [designTemplate]);
  const isOutdated = !keepsHtml && html !== htmlTemplate;
  const store = useEffectEvent((htmlTemplate: string) => fillInProps(blockId, { htmlTemplate }));
  useEffect(() => {
    if (isOutdated) store(html);
  }, [isOutdated, html]);

  const edit = () =>
    openModal(
      ModalType.emailTemplateEditor,
      { fullScreen: true, noPadding: true },
      {
        name: `block ${blockId}`,
        displayMode: 'web',
        designTemplate,
        getLatest: () => latestDesign.current,
        onSave: (saved) =>
          updateProps(blockId, () => ({ designTemplate: saved, htmlTemplate: exportPage(saved) })),
      },
    );
  return (
    <>
      {keepsHtml ? (
        // Inert, because following a link would leave the form.
        <div inert>
          <StoredPage htmlTemplate={htmlTemplate} />
        </div>
      ) : (
        <TemplatePreview displayMode="web" designTemplate={designTemplate} mergeTags={mergeTags} />
      )}
      <EditButton onClick={edit} />
    </>
  );
}
