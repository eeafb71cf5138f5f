import { type Done, tell } from '@/engine/Callback'
import { AT_ONCE, SOON } from '@/engine/Loader'
import { Skeleton } from '@/engine/Skeleton'
import { timer } from '@/engine/Timer'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { boneAddress } from './boneAddress'

/** Groups of skeletons that are dropped together. */
export const BoneType = { ui: 1, battle: 2 } as const

interface VOBoneLoad {
  m_handler: Done | undefined | null
  m_finalUrl: string
  m_boneType: number
}

interface VOBoneTemplet {
  templet: Skeleton
  /** The group it was first loaded for. */
  type: number
}

/** Whoever waits behind a skeleton that takes longer than this goes on without it. */
const LONGEST_LOAD = 20_000

/**
 * Makes skeletons, one at a time and in the order of asking, and keeps them for all who show them. One that
 * can't be had is passed over: its handler runs as well, and then finds no skeleton here.
 */
export class BoneLoadControl {
  static readonly getInstance = single(() => new BoneLoadControl())

  private m_isLoading = false
  private m_loadList: VOBoneLoad[] = []
  private readonly m_templetDic = new Map<string, VOBoneTemplet>()

  constructor() {
    GameStateControl.getInstance().on('EVENT_WHEN_RELOGIN', this, this.reset)
  }

  /** The path is one below "resource/"; what follows a "#" names an animation, not a file. */
  loadBone(path: string, handler?: Done | null, type: number = BoneType.ui): void {
    if (this.hasBone(path)) {
      tell('skeleton', handler)
      return
    }
    const url = boneAddress(path).url
    this.m_loadList.push({ m_handler: handler, m_finalUrl: url, m_boneType: type })
    this.load()
    // Skeletons are loaded one after the other, but their files are fetched side by side.
    // A figure is what its page is about: it comes before the many small pictures around it, and of the page below.
    Skeleton.fetchAhead(url, type === BoneType.ui ? AT_ONCE : SOON)
  }

  hasBone(path: string): boolean {
    return this.m_templetDic.has(boneAddress(path).url)
  }

  getTempletByUrl(path: string): Skeleton | undefined {
    return this.m_templetDic.get(boneAddress(path).url)?.templet
  }

  /** Frees every skeleton of a group. */
  clearBone(type: number): void {
    for (const [url, one] of this.m_templetDic) {
      if (one.type !== type) continue
      this.m_templetDic.delete(url)
      one.templet.destroy()
    }
  }

  /** Forgets who waits. What has loaded stays. */
  reset(): void {
    this.m_isLoading = false
    this.m_loadList = []
  }

  private load(): void {
    while (!this.m_isLoading && this.m_loadList.length) {
      const [entry] = this.m_loadList
      this.m_isLoading = true
      if (this.m_templetDic.has(entry.m_finalUrl)) this.finish(entry)
      else this.start(entry)
    }
  }

  private start(entry: VOBoneLoad): void {
    const { m_finalUrl: url, m_boneType: type } = entry
    const began = timer.now
    const templet = new Skeleton()
    const goOn = (): void => {
      timer.clear(entry, tooLate)
      this.finish(entry)
      this.load()
    }
    templet.once('complete', this, () => {
      if (!this.m_templetDic.has(url)) this.m_templetDic.set(url, { templet, type })
      logTimes(url, began)
      goOn()
    })
    templet.once('error', this, () => {
      LogUtils.error(`骨骼动画加载失败：${url}`)
      goOn()
    })
    // A slow line or machine is no fault of the game's.
    const tooLate = (): void => {
      LogUtils.warn(`骨骼动画加载超时：${url}`)
      goOn()
    }
    timer.once(LONGEST_LOAD, entry, tooLate)
    LogUtils.info(`load加载开始：${url}`)
    templet.load(url)
  }

  /** Tells whoever waits for the first entry, and drops it. A timeout or a relogin may have passed over it already. */
  private finish(entry: VOBoneLoad): void {
    if (this.m_loadList[0] !== entry) return
    tell('skeleton', entry.m_handler)
    // The handler may have led to a relogin.
    if (this.m_loadList[0] !== entry) return
    this.m_loadList.shift()
    this.m_isLoading = false
  }
}

function logTimes(url: string, began: number): void {
  const { now } = timer
  LogUtils.info(`onLoadedComplete加载${url}前时间:${began}`)
  LogUtils.info(`onLoadedComplete加载${url}后时间:${now}`)
  LogUtils.info(`onLoadedComplete加载${url}耗时:${now - began}`)
}
