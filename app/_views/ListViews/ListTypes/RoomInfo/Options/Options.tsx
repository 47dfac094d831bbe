import { InfoSection } from '../InfoSection';
import { useRoomInfoContext } from '../RoomInfoContext';
import { Link, OptionMap } from './OptionMap';

/** A button for each action that the member may take on the room. */
export function Options() {
  const { roomId, options } = useRoomInfoContext();
  return (
    <InfoSection titleId="options">
      {options.map((option) => {
        const Option = OptionMap.get(option.id) ?? Link;
        return <Option key={option.id} roomId={roomId} {...option} />;
      })}
    </InfoSection>
  );
}
