import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import { MessageManager } from '@/common/net/MessageManager'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import type { ISubloading, SubloadItem } from '@/common/subloading/ISubloading'
import { clock } from '@/engine/clock'
import { LIKELY, loader, SOME_TIME } from '@/engine/Loader'
import { timer } from '@/engine/Timer'
import { ConfigConsts } from '@/globals/ConfigConsts'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { reportLoadTime } from '@/modules/platform_sdk/reportLoadTime'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { TalkingEvent } from '@/modules/talkingData/TalkingEvent'
import { CSVBoneTableData, CSVHeroAvataTableData } from '@/staticdata/looks'
import { contentUrl } from '@/uikit/assets'
import { HomeControl } from './HomeControl'
import { filesListedIn, namesListedIn } from './resourceLists'
import { SubloadingConfig } from './SubloadingConfig'

/** So long home waits for what the login has asked for. Without it, offers would stand where events and leagues belong. */
const PATIENCE_MS = 1000

/** Of all skeletons' data: the line-up's figures, and whatever moves in a battle. */
const SKELETON_BUNDLES = [0, 1, 2, 3].map(share => `bone/bundle_${share}.json`)
/** Of the pictures that every battle shows. */
const BATTLE_BUNDLES = [0, 1, 2, 3].map(share => `bone/battle_${share}.bin`)

/** The one way to the home screen: after the login, after a battle, from everywhere. */
export class SubloadingHome implements ISubloading {
  /** The batch that leads to the home guide while that has a level to play. The guide puts itself here. */
  static guideBatch = (): ISubloading | undefined => undefined

  private static list: readonly SubloadItem[] | undefined
  private static m_firstLoadTime = false

  /** For the time in which the player still logs in. */
  static fetchAhead(): void {
    const files = [
      ...new SubloadingConfig().getSubloadlist(),
      ...filesListedIn(ConfigConsts.xml_ui_scene_res_list),
    ]
    AssetControl.getInstance().fetchAhead(files)
    // Who was playing on this device has all of them, and may be led back into a battle.
    const { leadsBack } = VOServeControl.getInstance()
    SubloadingHome.fetchSkeletons(SOME_TIME, leadsBack ? SOME_TIME : LIKELY)
  }

  static fetchSkeletons(priority: number, forBattle: number): void {
    for (const bundle of SKELETON_BUNDLES) loader.loadBundle(contentUrl(bundle), priority)
    for (const bundle of BATTLE_BUNDLES) loader.loadPictures(contentUrl(bundle), forBattle)
  }

  /** The files are there, and home will be made in the next frame. */
  private begins = false
  private patientUntil = 0

  static show(): void {
    GameSubloadingControl.getInstance().start(SubloadingHome.guideBatch() ?? new SubloadingHome())
  }

  /** The line-up stands before the castle from the first moment. */
  getSubloadlist(): readonly SubloadItem[] {
    SubloadingHome.list ??= filesListedIn(ConfigConsts.xml_ui_scene_res_list)
    const list = [...SubloadingHome.list]
    for (const { avatarId } of VOItemControl.getInstance().getDefaultHeros()) {
      const avatar = CSVHeroAvataTableData.getData(avatarId)
      if (avatar) this.addAssetBone(list, avatar.animationIdIdle.right)
    }
    return list
  }

  /** Adds the skeletons of screens to a batch's list. Home itself doesn't wait for them. */
  getBoneLoadList(list: SubloadItem[]): void {
    for (const id of namesListedIn(ConfigConsts.xml_ui_bone_res_list)) this.addAssetBone(list, Number(id))
  }

  addAssetBone(list: SubloadItem[], animationId: number): void {
    const row = CSVBoneTableData.getData(animationId)
    if (row) list.push({ assetName: row.skUrl, assetType: AssetType.skeleton })
  }

  onFilesLoaded(): void {
    this.begins = true
    this.patientUntil = clock.now() + PATIENCE_MS
    timer.once(1, this, this.prepare)
  }

  isBusy(): boolean {
    const isIgnorant = clock.now() < this.patientUntil && MessageManager.getInstance().isAnythingUnanswered
    return this.begins || HomeControl.getInstance().isPreparing || isIgnorant
  }

  onloadComplete(ms: number): void {
    if (!SubloadingHome.m_firstLoadTime) reportLoadTime(TalkingEvent.homeLoaded, ms)
    SubloadingHome.m_firstLoadTime = true
    GameStateControl.getInstance().switchState(GameState.home)
    OpeningScreen.getInstance().remove()
  }

  private prepare(): void {
    this.begins = false
    HomeControl.getInstance().prepare()
  }
}
