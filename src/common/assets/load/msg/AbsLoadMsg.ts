import type { ResourceType } from '@/engine/Loader'
import { guarded } from '@/engine/report'
import type { IResetResource } from '../IResetResource'
import type { IResetResourceProgressError } from '../IResetResourceProgressError'
import { LoaderControl } from '../LoaderControl'
import type { ILoadMsg } from './ILoadMsg'

/** One request for one file, shared by all who wait for it. */
export class AbsLoadMsg implements ILoadMsg {
  url = ''
  assetName = ''
  assetType = 0
  resType: ResourceType = 'image'
  param: any
  data: any
  /** Whether anybody follows how the file comes. */
  needProgress = false

  private readonly targets = new Set<IResetResource>()

  /** A target that waits already is still told only once. */
  addResetResource(target: IResetResource): void {
    this.targets.add(target)
    if ('onProgressResource' in target) this.needProgress = true
  }

  getResetResource(target: IResetResource): IResetResource | undefined {
    return this.targets.has(target) ? target : undefined
  }

  onProgress(share: number): void {
    if (this.needProgress) this.tell('onProgressResource', share)
  }

  /** The fetch has ended; without data it failed. */
  complete(data?: unknown): boolean {
    this.data = data
    this.end('onCompleteResource')
    return true
  }

  onError(): void {
    this.end('onErrorResource')
  }

  clear(): void {
    LoaderControl.getInstance().removeLoadURLMsg(this)
    this.targets.clear()
    this.needProgress = false
    this.assetType = 0
    this.url = this.assetName = ''
    this.param = this.data = undefined
  }

  private end(answer: keyof IResetResourceProgressError): void {
    // A target that asks again from inside the answer starts another fetch: this one has nothing more to tell.
    LoaderControl.getInstance().removeLoadURLMsg(this)
    this.tell(answer, this)
    this.clear()
  }

  private tell(answer: keyof IResetResourceProgressError, value: unknown): void {
    for (const target of this.targets as Set<Partial<IResetResourceProgressError>>) {
      const fn = target[answer]
      if (fn) guarded('asset', fn, target, [value])
    }
  }
}
