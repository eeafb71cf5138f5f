import type { ILoadMsg } from './msg/ILoadMsg'

/** Waits for a file. */
export interface IResetResource {
  /** The fetch has ended, well or not. */
  onCompleteResource(msg: ILoadMsg): void
}
