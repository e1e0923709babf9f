import type { Phone } from './Phone';
import type { View } from './system/types';
import { everyView, isAway, isInFront, isScreen, outwards } from './views';

const height = 300;

/** Opens for the field that one types in, and lies over the foot of the screen until that can't be typed in any more. */
export class Keyboard {
  /** The tag of the field, or of the web page that has it. */
  private place?: number;
  /** Where it begins. */
  top = Infinity;
  private isMoving = false;

  constructor(private readonly phone: Phone) {}

  openFor({ tag }: View): void {
    if (this.place !== tag) this.leave();
    this.place = tag;
    this.follow();
  }

  closeFor({ tag }: View): void {
    if (this.place === tag) this.place = undefined;
    this.follow();
  }

  /** Takes the focus from the field. */
  leave(): void {
    const field = this.find(this.phone.roots);
    this.place = undefined;
    this.follow();
    if (field) this.phone.tellSoon(field, 'topBlur', { target: field.tag });
  }

  /** Opens or closes a moment later, as the app has drawn things by then. */
  follow(): void {
    if (this.isMoving || (this.place === undefined && this.top === Infinity)) return;
    this.isMoving = true;
    this.phone.later(() => {
      this.isMoving = false;
      this.move();
    }, 100);
  }

  /** While another window or screen lies over the field it is closed. */
  private move(): void {
    const { window, model, system } = this.phone;
    const field = this.find(window ? [window] : this.phone.roots);
    const around = field ? [...outwards(field)] : [];
    if (field?.props.editable === false || around.some(isAway)) this.place = undefined;
    const isInSight = !!field && around.every((view) => !isScreen(view) || isInFront(view));
    const isWanted = isInSight && this.place !== undefined;
    if (isWanted === this.top < Infinity) return;

    const { width, height: foot } = model.screen;
    this.top = isWanted ? foot - height : Infinity;
    const box = { screenX: 0, screenY: Math.min(this.top, foot), width, height };
    const event = JSON.stringify({ endCoordinates: box, easing: 'keyboard', duration: 0 });
    const what = isWanted ? 'Show' : 'Hide';
    if (model.name === 'ios') system.announce(`keyboardWill${what}`, event);
    system.announce(`keyboardDid${what}`, event);
  }

  private find = (views: View[]) => everyView(views).find(({ tag }) => tag === this.place);
}
