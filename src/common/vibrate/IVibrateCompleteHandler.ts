import type { IVibrate } from './IVibrate'

/** Is told when a shake has ended. */
export interface IVibrateCompleteHandler {
  onVibrateComplete(vibrate: IVibrate): void
}
