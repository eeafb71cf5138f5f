import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import { CSVControl } from '@/common/configs/CSVControl'
import { askAgain } from '@/common/opening/askAgain'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { LIKELY } from '@/engine/Loader'
import { guarded } from '@/engine/report'
import type { Sprite } from '@/engine/Sprite'
import { timer } from '@/engine/Timer'
import { ResManager } from '@/manager/ResManager'
import { BoneLoadControl, BoneType } from '@/modules/bone/BoneLoadControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { setting } from '@/modules/utils/setting'
import type { ITween } from '@/uikit/uikit_extension_core/tween/ITween'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { UIKitUtils } from '@/utils/UIKitUtils'
import { GameSubloadingView } from './GameSubloadingView'
import type { ISubloading, SubloadItem } from './ISubloading'
import { PanelSubloadingControl } from './PanelSubloadingControl'

/** The files move the bar so far; the rest is for what the batch makes of them. */
const FILES_SHARE = 0.8
const LOAD_DURATION_TIME = 800
const KEEP_MS = 200
/** So long a page that opens over home by itself may keep the player from home. */
const LED_ON_MS = 2000
/** The opening screen's bar is full only when the game goes on. */
const OPENING_SHARE = 0.98

/** Without these the game can't go on; pictures, sounds and skeletons may lack. */
const NEEDED: readonly number[] = [AssetType.data, AssetType.package]

/**
 * Loads what the next part of the game needs while the loading screen shows, one batch after the other. As long as
 * the opening screen is there, its bar moves instead.
 */
export class GameSubloadingControl implements ITween {
  static readonly getInstance = single(() => new GameSubloadingControl())

  /** The battle that loads is one that the player comes back to. */
  isEnterBattleLogin = false
  /** Milliseconds that the last batch took. */
  loadTime = 0

  private readonly waiting: ISubloading[] = []
  private current: ISubloading | undefined
  /** The files of the current batch, each once. */
  private items: readonly SubloadItem[] = []
  private totalLength = 0
  private currentLoadIndex = 0
  private progress = 0
  private isAllLoaded = false
  private parseTime = 0
  private startTime = 0
  private isEnterFight = false
  private question: Sprite | undefined
  private view: GameSubloadingView | undefined
  private patientUntil = 0

  constructor() {
    // What shows just now is needed again and again.
    ResManager.getInstance().saveCurRes(KEEP_MS)
    GameStateControl.getInstance().on('EVENT_WHEN_RELOGIN', this, this.stop)
  }

  /** Loads a batch as soon as those before it are done. */
  start(batch: ISubloading, isEnterFight = false): void {
    this.startTime = timer.now
    this.isEnterFight = isEnterFight
    this.loadTime = 0
    this.waiting.push(batch)
    this.next()
  }

  /** Forgets all batches. Nobody is told of them any more. */
  stop(): void {
    this.waiting.length = 0
    this.current = undefined
    this.items = []
    this.question?.destroy()
    TweenControl.getInstance().removeNoStopTween(this)
  }

  /** Whether the current batch has a file of this name, in capitals or not. */
  isLoaded(name: string): boolean {
    return this.items.some(({ assetName }) => assetName.toLowerCase() === name.toLowerCase())
  }

  showView(): void {
    timer.clear(this, this.uncover)
    if (!OpeningScreen.getInstance().isGone) return
    this.view ??= new GameSubloadingView()
    this.view.show(this.isEnterFight)
    this.view.progress = this.progress
  }

  /** This side is ready and waits for the other player. */
  showWaitOther(): void {
    this.view?.showWaitOther()
  }

  hideView(): void {
    this.view?.hide()
  }

  /** The player is led on from home, to a page that may still load: until it opens, home would flash up. */
  coverWhileOpening(): void {
    if (!this.view || !PanelSubloadingControl.getInstance().isLoading) return
    this.view.cover()
    this.patientUntil = timer.now + LED_ON_MS
    timer.frameLoop(1, this, this.uncover)
  }

  private uncover(): void {
    if (PanelSubloadingControl.getInstance().isLoading && timer.now < this.patientUntil) return
    timer.clear(this, this.uncover)
    this.hideView()
  }

  refresh(delta: number): void {
    if (!this.isAllLoaded) return
    this.parseTime = Math.max(0, this.parseTime - delta)
    this.showProgress(1 - (1 - FILES_SHARE) * (this.parseTime / LOAD_DURATION_TIME))
    if (!this.parseTime && !this.current?.isBusy?.()) this.complete()
  }

  private next(): void {
    if (this.current || !this.waiting.length) return
    const batch = this.waiting.shift()!
    this.current = batch
    this.isAllLoaded = false
    this.items = lastOfEachName(batch.getSubloadlist())
    this.totalLength = this.items.length
    this.progress = 0
    TweenControl.getInstance().addNoStopTween(this)
    if (!this.totalLength) {
      this.allLoaded()
      return
    }
    logNames(this.items)
    GameStateControl.getInstance().switchState(GameState.loading)
    this.load(this.items)
  }

  private load(items: readonly SubloadItem[]): void {
    const { items: present } = this
    const missing = items.filter(item => !isThere(item))
    this.currentLoadIndex = this.totalLength - missing.length
    const loaded = (): void => {
      // Files may come after their batch is forgotten.
      if (present !== this.items) return
      this.showShare(++this.currentLoadIndex / this.totalLength)
      if (this.currentLoadIndex === this.totalLength) this.checkNeeded()
    }
    this.showShare(this.currentLoadIndex / this.totalLength)
    for (const item of missing) request(item, loaded)
    if (!missing.length) this.checkNeeded()
  }

  private checkNeeded(): void {
    const lost = this.items.filter(item => NEEDED.includes(item.assetType) && !isThere(item))
    if (!lost.length) {
      this.allLoaded()
      return
    }
    LogUtils.error('The game lacks its files', ...lost.map(({ assetName }) => assetName))
    this.question = askAgain(() => this.load(lost))
  }

  private allLoaded(): void {
    // Its bar comes to its end before the player's eyes. The opening screen's goes on with the next batch.
    this.parseTime = OpeningScreen.getInstance().isGone ? LOAD_DURATION_TIME : 0
    this.isAllLoaded = true
    for (const { assetType, assetName } of this.items)
      if (assetType === AssetType.package) UIKitUtils.addPackage(assetName)
    this.current?.onFilesLoaded?.()
  }

  private complete(): void {
    const batch = this.current!
    this.loadTime = timer.now - this.startTime
    LogUtils.log(`加载开始：${this.startTime} 加载结束：${timer.now} 加载时间：${this.loadTime}`)
    TweenControl.getInstance().removeNoStopTween(this)
    this.isAllLoaded = false
    guarded('batch', batch.onloadComplete, batch, [this.loadTime])
    // It may have led back to the login, and to the next batch from there.
    if (this.current !== batch) return
    this.items = []
    this.current = undefined
    this.next()
  }

  private showShare(share: number): void {
    this.showProgress(share * FILES_SHARE)
    OpeningScreen.getInstance().progress(share * (this.current?.openingShare ?? OPENING_SHARE), 1)
  }

  /** Never goes back. */
  private showProgress(share: number): void {
    this.progress = Math.max(this.progress, share)
    if (this.view) this.view.progress = this.progress
  }
}

function lastOfEachName(list: readonly SubloadItem[]): SubloadItem[] {
  const last = new Map(list.map(item => [item.assetName.toLowerCase(), item]))
  return list.filter(item => last.get(item.assetName.toLowerCase()) === item)
}

const isThere = ({ assetName, assetType }: SubloadItem): boolean =>
  assetType === AssetType.skeleton
    ? BoneLoadControl.getInstance().hasBone(assetName)
    : AssetControl.getInstance().has(assetName)

/** `done` is called once, whether the file comes or not; for skeletons perhaps at once. Nobody waits for a sound. */
function request(item: SubloadItem, done: () => void): void {
  const { assetName, assetType, paramInt } = item
  if (assetType === AssetType.skeleton)
    BoneLoadControl.getInstance().loadBone(assetName, done, paramInt || BoneType.ui)
  else if (assetType === AssetType.sound) {
    AssetControl.getInstance().fetchAhead([item], LIKELY)
    done()
  } else AssetControl.getInstance().loadAsset(assetName, assetType, { onCompleteResource: done })
}

function logNames(items: readonly SubloadItem[]): void {
  // The tables may be just what this batch brings.
  if (!CSVControl.getInstance().isInitParse) return
  if (!setting('subloading_show_resource_log')) return
  LogUtils.log('pvesubloading----------')
  for (const { assetName } of items) LogUtils.log('pvesubloading----------', assetName)
}
