import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import { isBuilt, pagesOf } from '@/common/scene/filesOf'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import type { ISubloading, SubloadItem } from '@/common/subloading/ISubloading'
import { ImageSprite } from '@/engine/ImageSprite'
import { Texture } from '@/engine/Texture'
import { ConfigConsts } from '@/globals/ConfigConsts'
import { ResManager } from '@/manager/ResManager'
import { BoneLoadControl, BoneType } from '@/modules/bone/BoneLoadControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { filesListedIn } from '@/modules/home/control/resourceLists'
import { PopSceneControl } from '@/modules/homepage/PopSceneControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { reportLoadTime } from '@/modules/platform_sdk/reportLoadTime'
import { TalkingEvent } from '@/modules/talkingData/TalkingEvent'
import { game } from '@/modules/utils/game'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { setting } from '@/modules/utils/setting'
import { CSVGuideLevelTableData } from '@/staticdata/guide'
import { SceneBuffDetailTableData } from '@/staticdata/skills'
import { contentUrl } from '@/uikit/assets'
import { ItemUtils } from '@/utils/ItemUtils'
import type { BattlePlug } from '../BattlePlug'
import { Camp, NetMod } from '../base/kinds'
import { PveMapSkinControl, SkinType } from '../base/map/PveMapSkinControl'
import { PveWaveControl } from '../base/PveWaveControl'
import { TowerEffect } from '../base/render/towerEffects'
import { extras } from '../base/seams/extras'
import { transport } from '../base/seams/transport'
import { VOPveControl } from '../base/vos/VOPveControl'
import { VOPveStrengthLimitControl } from '../battle_pve/strength_limit/VOPveStrengthLimitControl'
import { BattleFiles } from './BattleFiles'

/** Nobody merges so high in the first seconds. */
const HIGH_MERGES: readonly number[] = [TowerEffect.triumph, TowerEffect.crowned, TowerEffect.glory]
/** Skeletons that any battle may show. Those without a name are for rows to play; ones that don't exist are passed over. */
export const COMMON_EFFECTS = [...Object.values(TowerEffect), 10005, 10009, 10010, 10011, 10012].filter(
  id => !HIGH_MERGES.includes(id),
)
/** Pictures of home that battles show too. */
const SHARED_WITH_HOME = /basic_component|game_guide_|game_chat/

const isSound = ({ assetType }: SubloadItem): boolean => assetType === AssetType.sound

/** The loading of a battle: all that its first minute shows is there before it begins. */
export class SubloadingPve implements ISubloading {
  private static m_firstLoadTime = false

  /** Nobody waits for these: they come while the battle runs. */
  private static later: readonly SubloadItem[] = []

  private readonly files: readonly SubloadItem[]

  constructor(
    /** The server begins the battle, once everybody is ready. */
    private readonly isOnline: boolean,
    plugs: readonly BattlePlug[],
  ) {
    const all = [...filesOfBattle(), ...plugs.flatMap(plug => plug.files?.() ?? [])].filter(isBuilt)
    const films = filmsThatWait()
    const waits = (file: SubloadItem): boolean => isSound(file) || films.has(file.assetName)
    this.files = all.filter(file => !waits(file))
    const highMerges = new BattleFiles()
    for (const id of HIGH_MERGES) highMerges.addAssetBone(id)
    SubloadingPve.later = [
      ...all.filter(waits),
      ...highMerges.list,
      ...plugs.flatMap(plug => plug.laterFiles?.() ?? []),
    ]
  }

  static show(isOnline: boolean, plugs: readonly BattlePlug[]): void {
    const batch = new SubloadingPve(isOnline, plugs)
    ResManager.getInstance().subloadingClear(batch.files.map(({ assetName }) => contentUrl(assetName)))
    SubloadingPve.clearResourceBegan()
    GameSubloadingControl.getInstance().start(batch, true)
    PlatformSdkControl.getInstance().vkPrintInfo('INIT_BATTLE_RESOURCE')
  }

  /** Frees the pictures of home. */
  static clearResourceBegan(): void {
    for (const { assetName } of filesListedIn(ConfigConsts.xml_ui_scene_res_list))
      if (assetName.includes('.png') && !SHARED_WITH_HOME.test(assetName))
        AssetControl.getInstance().clearTexture(assetName)
    PlatformSdkControl.getInstance().triggerGC()
  }

  static clearResource(): void {
    AssetControl.getInstance().clearTextureByType(AssetType.battle)
    BoneLoadControl.getInstance().clearBone(BoneType.battle)
    PlatformSdkControl.getInstance().triggerGC()
  }

  /** Monsters are on their way first: they need their skeletons within seconds. */
  static fetchLater(): void {
    const seenSoon = new BattleFiles()
    for (const id of PveWaveControl.getInstance().getMonsterIdVec()) seenSoon.addMonster(id)
    for (const { tableData } of VOPveStrengthLimitControl.getInstance().voStrengthLimitMap.values())
      seenSoon.addStrength(tableData)
    const files = [...seenSoon.list, ...SubloadingPve.later]
    for (const { assetName, assetType } of files)
      if (assetType === AssetType.skeleton)
        BoneLoadControl.getInstance().loadBone(assetName, undefined, BoneType.battle)
    AssetControl.getInstance().fetchAhead(files.filter(file => file.assetType !== AssetType.skeleton))
  }

  getSubloadlist(): readonly SubloadItem[] {
    return this.files
  }

  /** The graphics chip takes the pictures while the bar comes to its end: the first shots of a fight would wait for them. */
  onFilesLoaded(): void {
    for (const { assetName, assetType } of this.files) {
      const isSkeleton = assetType === AssetType.skeleton
      const picture = isSkeleton
        ? BoneLoadControl.getInstance().getTempletByUrl(assetName)?.texture
        : AssetControl.getInstance().getTexture(assetName)
      if (picture instanceof Texture) ImageSprite.getReady(picture)
    }
  }

  onloadComplete(ms: number): void {
    if (!SubloadingPve.m_firstLoadTime) reportLoadTime(TalkingEvent.battleLoaded, ms)
    SubloadingPve.m_firstLoadTime = true
    PopSceneControl.getInstance().closeAllPopScene()
    if (this.isOnline) transport.requestFight_loading_ready()
    else {
      GameStateControl.getInstance().switchState(GameState.battle)
      if (VOPveControl.getInstance().isReconnectBattle) extras.restoreRebotSceneInfo()
    }
  }
}

function filesOfBattle(): SubloadItem[] {
  const files = new BattleFiles()
  addAssetBattleMap(files)
  addAssetOther(files)
  addAssetBoss(files)
  addAssetTowerAnimations(files)
  addAssetUI(files)
  return files.list
}

function isVersus(): boolean {
  const battle = VOPveControl.getInstance()
  return battle.isBattleMod() || battle.isGuideMod()
}

function addAssetBattleMap(files: BattleFiles): void {
  files.add(VOPveControl.getInstance().m_voPveBattleEnterInfo.mapTexture, AssetType.map)
  for (const half of [SkinType.lower, SkinType.upper])
    files.add(PveMapSkinControl.getSkinPath(half), AssetType.battle)
}

function addAssetOther(files: BattleFiles): void {
  const battle = VOPveControl.getInstance()
  for (const id of COMMON_EFFECTS) files.addAssetBone(id)
  const { headID, headUrl } = VOGameMatchControl.getInstance().getRoleAbstract(Camp.other)
  // Nobody waits for another server, nor in a lesson for a rival whom only the match names.
  if (!headUrl && !battle.isGuideMod())
    files.add(ItemUtils.getHeadPicture(headID, headUrl), AssetType.picture)
  if (!battle.isCooperationMod()) return
  for (const hero of VOItemControl.getInstance().getHerosOtherCamp())
    for (const icon of [hero.getHeroIcon(), hero.getHeroIcon(true)]) files.add(icon, AssetType.battle)
  const { score } = battle.m_playerInfoOther.roleInfo
  files.add(RoleScoreTableDataUtils.getRoleScoreDataByScore(score)?.icon, AssetType.battle)
}

function addAssetBoss(files: BattleFiles): void {
  if (CSVGuideLevelTableData.getData(game.guide.level())?.randomBoss !== 0)
    files.addAssetBone(setting('pve_wait_bossBoneID'))
}

function addAssetTowerAnimations(files: BattleFiles): void {
  const battle = VOPveControl.getInstance()
  const decks = battle.getBattleAllHeroList()
  const extra = battle.isGuideMod() ? battle.m_playerInfoMe.m_heroExtList : []
  for (const hero of [...decks, ...extra]) files.addHero(hero)
  const rules = (battle.setup.sceneBuffs ?? []).map(id => SceneBuffDetailTableData.getData(id))
  for (const id of rules.flatMap(rule => rule?.skillVec ?? [])) files.addAssetSkillByID(id)
}

/** The first lesson begins with an empty board and a greeting. Meanwhile comes what shots and hits look like. */
function filmsThatWait(): ReadonlySet<string> {
  const heroes = new BattleFiles()
  if (VOPveControl.getInstance().isFirstGuideLevel()) addAssetTowerAnimations(heroes)
  const films = heroes.list.filter(({ assetType }) => assetType === AssetType.picture)
  return new Set(films.map(({ assetName }) => assetName))
}

function addAssetUI(files: BattleFiles): void {
  const music = VOPveControl.getInstance().isCooperationMod()
    ? 'sound_ui_pvp_hezuogame'
    : 'sound_bgm_battle_boss1'
  files.add(`sound/${music}.mp3`, AssetType.sound)
  for (const name of packages()) {
    const file = `gui/${name}.fui`
    files.add(file, AssetType.package)
    for (const { assetName, assetType } of pagesOf(file)) files.add(assetName, assetType)
  }
}

function packages(): string[] {
  const battle = VOPveControl.getInstance()
  return [
    ...(isVersus() ? ['game_fight_battle'] : []),
    ...(battle.isCooperationMod() ? ['game_fight_coopertion', 'game_chat'] : []),
    ...(battle.isRoguelikeMod() ? ['game_fight_pve'] : []),
    ...(battle.netMod === NetMod.offline ? ['game_fight_test'] : []),
    ...(VOGameMatchControl.getInstance().isMoreBattleArray() ? ['game_battleArrayGroup_select'] : []),
    'game_pve',
    'off_net',
  ]
}
