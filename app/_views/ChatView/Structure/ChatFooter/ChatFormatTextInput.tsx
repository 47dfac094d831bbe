import { CustomEditor } from 'app/_components/FormElements/PenwickEditor/CustomEditor';
import { isMobileDevice } from 'lib/device';
import { useChatInputContext } from './ChatInputContext';

export function ChatFormatTextInput({ takesFocus }: { takesFocus?: boolean }) {
  const input = useChatInputContext();
  const isDesktop = !isMobileDevice();
  return (
    <CustomEditor
      ref={input.inputRef}
      roomId={input.roomId}
      value={input.modelState}
      onChange={(html) => {
        input.changeModelState(html);
        input.setResetModel(false);
      }}
      resetModel={input.resetModel}
      disableEnter
      onKeyPress={input.onKeyPress}
      onEnterPress={(_, html) => input.sendMessage(html)}
      onReady={() => takesFocus && input.inputRef.current?.focus()}
      autofocus={isDesktop}
      toolbarBottom
      hasDefaultMinHeight={false}
      hasMaxHeight
      pluginConfig={{ emojiEnabled: isDesktop, imageEnabled: false }}
      enableRoomImagePasteFormatter
    />
  );
}
