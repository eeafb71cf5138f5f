import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import { clock } from '@/engine/clock'
import { AT_ONCE } from '@/engine/Loader'
import { stage } from '@/engine/Stage'
import { timer } from '@/engine/Timer'
import { HintControl } from '@/modules/hint/HintControl'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { UIKitUtils } from '@/utils/UIKitUtils'
import type { ISubloading } from './ISubloading'
import { SignOfWaiting } from './SignOfWaiting'

type Wait = Pick<ISubloading, 'lasts' | 'isUnasked'>

/** Loads what a panel lacks, without a screen of its own. What is there already opens at once. */
export class PanelSubloadingControl {
  static readonly getInstance = single(() => new PanelSubloadingControl())

  /** Batches, and whatever else a panel waits for. */
  private readonly underWay = new Set<Wait>()
  private readonly sign = new SignOfWaiting()

  get isLoading(): boolean {
    return this.underWay.size > 0
  }

  private get isPlayerWaiting(): boolean {
    return [...this.underWay].some(({ isUnasked }) => !isUnasked)
  }

  /** While a batch is under way, asking for it again changes nothing. */
  start(batch: ISubloading): void {
    if (this.underWay.has(batch)) return
    const assets = AssetControl.getInstance()
    const missing = batch.getSubloadlist().filter(({ assetName }) => !assets.has(assetName))
    if (!missing.length) {
      this.open(batch, 0)
      return
    }
    const began = clock.now()
    let left = missing.length
    const onCompleteResource = (): void => {
      if (--left === 0 && this.end(batch)) this.open(batch, clock.now() - began)
    }
    this.begin(batch)
    for (const { assetName, assetType } of missing)
      assets.loadAsset(assetName, assetType, { onCompleteResource })
    // What the player has just asked for goes ahead of the pictures that open panels still wait for.
    assets.fetchAhead(missing, AT_ONCE)
  }

  /** A panel waits, be it for files or something else: the sign shows, and `stop` gives it up. */
  begin(wait: object): void {
    this.underWay.add(wait)
    if (this.isPlayerWaiting) this.sign.begin()
  }

  /** False: the wait was given up meanwhile. */
  end(wait: object): boolean {
    const wasUnderWay = this.underWay.delete(wait)
    if (wasUnderWay) stage.pointer.waitEnded()
    this.endWait()
    return wasUnderWay
  }

  /** The files still come, but the batch is no longer told; without a batch, no one is. */
  stop(batch?: ISubloading): void {
    if (batch) this.underWay.delete(batch)
    else this.underWay.clear()
    this.endWait()
  }

  /** The player has gone elsewhere: only what lasts still comes. */
  stopPages(): void {
    for (const wait of this.underWay) if (!wait.lasts) this.underWay.delete(wait)
    this.endWait()
  }

  /** Once a panel's code is there, it waits for its pictures: for the player that is one wait. */
  private endWait(): void {
    timer.atFrameEnd(this, this.hideWait)
  }

  private hideWait(): void {
    if (!this.isPlayerWaiting) this.sign.end()
  }

  /** Pictures and sounds may lack, but without its package there is no panel. */
  private open(batch: ISubloading, ms: number): void {
    const packages = batch.getSubloadlist().filter(({ assetType }) => assetType === AssetType.package)
    const lost = packages.filter(({ assetName }) => !AssetControl.getInstance().has(assetName))
    if (lost.length) {
      LogUtils.error('A panel lacks its packages', ...lost.map(({ assetName }) => assetName))
      HintControl.getInstance().hint('net_http_request_timeOut')
      return
    }
    for (const { assetName } of packages) UIKitUtils.addPackage(assetName)
    batch.onloadComplete(ms)
  }
}
