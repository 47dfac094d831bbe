import {
  type DragEndEvent,
  KeyboardSensor,
  PointerActivationConstraints,
  PointerSensor,
} from '@dnd-kit/dom';
import { isNative } from 'lib/bridge';

const { Delay, Distance } = PointerActivationConstraints;

const CONTROLS = 'a[href], button, input, select, textarea';
/** How far a pointer may slip, in pixels, and still count as resting. */
const SLIP = 5;

/** In the phone app, a short touch is more likely a scroll. */
const touchHold = () =>
  new Delay(isNative() ? { value: 200, tolerance: SLIP } : { value: 5, tolerance: Infinity });

/** Controls inside a handle keep their presses. */
export function isForControl(target: EventTarget | null, handle: Element): boolean {
  const control = target instanceof Element ? target.closest(CONTROLS) : null;
  return control !== handle && handle.contains(control);
}

/** On a touch screen, a tap starts a drag, which then ends where it began. */
export const isTap = ({ activatorEvent, transform }: DragEndEvent['operation']) =>
  activatorEvent instanceof PointerEvent && Math.hypot(transform.x, transform.y) < SLIP;

/** Keeps a drag's keys from the rest of the page, where Escape would close the dialog. */
class ExclusiveKeyboardSensor extends KeyboardSensor {
  protected override handleKeyDown(...args: Parameters<KeyboardSensor['handleKeyDown']>) {
    args[0].stopPropagation();
    super.handleKeyDown(...args);
  }
}

export const sensors = [
  PointerSensor.configure({
    activationConstraints: ({ pointerType }) => [
      pointerType === 'touch' ? touchHold() : new Distance({ value: SLIP }),
    ],
    preventActivation: ({ target }, { handle, element }) => {
      const activator = handle ?? element;
      return Boolean(activator && isForControl(target, activator));
    },
  }),
  ExclusiveKeyboardSensor,
];
