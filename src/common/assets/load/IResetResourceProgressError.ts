import type { IResetResource } from './IResetResource'
import type { ILoadMsg } from './msg/ILoadMsg'

/** Waits for a file and follows how it comes. */
export interface IResetResourceProgressError extends IResetResource {
  /** So much has come, from 0 to 1. */
  onProgressResource(share: number): void
  onErrorResource(msg: ILoadMsg): void
}
