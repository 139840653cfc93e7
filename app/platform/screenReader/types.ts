import type {HostInstance} from 'react-native';

export interface ScreenReader {
  /** Whether the member uses one. They need longer for everything. */
  isOn(): boolean;
  /**
   * Whether it goes by places, as Android's does, instead of the order in which a page is written: what begins higher
   * comes first, and of two that begin together the taller one.
   */
  goesByPlace: boolean;
  /** Says what changed by itself. Nobody else does: iPhones know no live regions. */
  say(text: string): void;
  /** Goes on reading at this view. Call what it gives to return to where the member was. */
  moveTo(view: HostInstance): () => void;
  /** Wherever a control is pressed, that is where the member is. */
  pressed(event: {currentTarget: HostInstance}): void;
}
