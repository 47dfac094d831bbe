import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { CustomEditor } from 'app/_components/FormElements/PenwickEditor/CustomEditor';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { EditImagesButtons } from 'app/_components/IconCover/EditImagesButtons';
import { IconCoverComponent } from 'app/_components/IconCover/IconCoverComponent';
import { useMobileDesktopMedia } from 'app/_helpers/hooks/useMobileDesktopMedia';
import { Translate, useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import type { RoomSectionContext } from '../roomState';
import { ResetRoomBanner, ResetRoomIcon } from './resetImages';
import { RoomAvatarMenuButton, SelectBannerImage } from './selectImages';
import { WhoCanSeeThisRoom } from './WhoCanSeeThisRoom';

interface DetailsProps {
  context: RoomSectionContext;
  fullWidth?: boolean;
}

const pluginConfig = { imageEnabled: false, emojiEnabled: true };

/** Edits a room's cover, icon, name, visibility and description. */
export function Details({ context, fullWidth = false }: DetailsProps) {
  const { state, dispatch } = context;
  const { isMobile } = useMobileDesktopMedia();
  const descriptionLabel = useTranslate({ id: 'room_description' });
  return (
    <>
      <IconCoverComponent
        entity="room"
        backgroundUrl={state.banner}
        iconComponent={<IconImageSvgPreview size={160} src={state.icon} svgIcon={state.svgIcon} />}
      />
      <EditImagesButtons
        uploadIconComponent={<RoomAvatarMenuButton context={context} />}
        uploadCoverComponent={<SelectBannerImage context={context} />}
        resetIconComponent={<ResetRoomIcon context={context} />}
        resetCoverComponent={<ResetRoomBanner context={context} />}
      />
      <Form style={{ width: fullWidth || isMobile ? '100%' : '25rem' }}>
        <DebouncedClearableInput
          required
          label={<Translate id="loop_name" />}
          value={state.name}
          onChange={(name) => dispatch({ type: 'setName', name })}
        />
        <WhoCanSeeThisRoom context={context} />
        <CustomEditor
          label={descriptionLabel}
          value={state.description}
          pluginConfig={pluginConfig}
          onChange={(description) => dispatch({ type: 'setDescription', description })}
        />
      </Form>
    </>
  );
}

const Form = styled.div`
  max-width: 100%;
  margin-top: 1rem;
`;
