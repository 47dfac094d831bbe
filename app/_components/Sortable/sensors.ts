import { KeyboardSensor, PointerActivationConstraints, PointerSensor } from '@dnd-kit/dom';
import { isNative } from 'lib/bridge';

const { Delay, Distance } = PointerActivationConstraints;

const CONTROLS = 'a[href], button, input, select, textarea';
/** How far a pointer may slip, in pixels, and still count as resting. */
const SLIP = 5;

/** In the phone app, a short touch is more likely a scroll. */
const touchHold = () =>
  new Delay(isNative() ? { value: 200, tolerance: SLIP } : { value: 5, tolerance: Infinity });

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
    // Controls inside a handle keep their taps.
    preventActivation: ({ target }, { handle, element }) => {
      const control = target instanceof Element ? target.closest(CONTROLS) : null;
      const activator = handle ?? element;
      return control !== activator && Boolean(activator?.contains(control));
    },
  }),
  ExclusiveKeyboardSensor,
];
