import { type Design, replaceBrivellContent } from 'app/_components/EmailEditor/design';
import { exportDesign } from 'app/_components/EmailEditor/exportDesign';
import { TemplatePreview } from 'app/_components/EmailEditor/TemplatePreview';
import { ModalType, useModal } from 'app/_components/Modals';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { useMemberMergeTags } from '../../useMemberMergeTags';
import { useBlocks } from '../useBlocks';
import { type BlockEditorProps, EditButton } from '../withBuildComponentWrapper';

const EMPTY: Design = {};

export function BuilderContent({
  blockId,
  designTemplate = EMPTY,
  htmlTemplate,
}: BlockEditorProps) {
  const { updateProps } = useBlocks();
  const { openModal } = useModal();
  const mergeTags = useMemberMergeTags();

  // Exported without merge tag values: each reader's own are filled in when the page is shown.
  const html = useMemo(
    () => exportDesign(replaceBrivellContent({ designTemplate }), 'web'),
    [designTemplate],
  );
  // HTML that was stored without its design couldn't be exported again, so it is kept.
  const isOutdated = html !== htmlTemplate && (designTemplate !== EMPTY || !htmlTemplate);
  const store = useEffectEvent((htmlTemplate: string) =>
    updateProps(blockId, () => ({ htmlTemplate })),
  );
  useEffect(() => {
    if (isOutdated) store(html);
  }, [isOutdated, html]);

  const edit = () =>
    openModal(
      ModalType.emailTemplateEditor,
      // Permanent, so that a stray Escape doesn't discard the design.
      { fullScreen: true, noPadding: true, permanent: true },
      {
        displayMode: 'web',
        designTemplate,
        onSave: (saved) => updateProps(blockId, () => ({ designTemplate: saved })),
      },
    );
  return (
    <>
      <TemplatePreview displayMode="web" designTemplate={designTemplate} mergeTags={mergeTags} />
      <EditButton onClick={edit} />
    </>
  );
}
