import { AssetType } from '@/common/assets/AssetType'
import { VOSubloadItem } from '@/common/assets/VOSubloadItem'
import { filesOf } from '@/common/scene/filesOf'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { timer } from '@/engine/Timer'
import { PageGlobals } from '@/globals/PageGlobals'
import { UI_ViewGameFightBattle } from '@/guicode/viewuicode/game_fight_battle'
import { UI_ViewBattleHeroInfo, UI_ViewPvePlay } from '@/guicode/viewuicode/game_pve'
import { BattleSounds } from '@/modules/battle/base/render/feedback/BattleSounds'
import { BossPrize } from '@/modules/battle/base/render/feedback/BossPrize'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { RecieveFight } from '@/modules/protocol/fight'
import { ItemExpressionTableData } from '@/staticdata/fashion'
import { ItemTableData } from '@/staticdata/items'
import { root } from '@/uikit/root'
import { hidesRival } from '../../base/fightTypes'
import { CAMPS } from '../../base/kinds'
import { PlayerAvatars } from '../../base/map/render/PlayerAvatars'
import { reconnectHooks } from '../../base/net/reconnectHooks'
import { BattleFrames } from '../../base/render/BattleFrames'
import { carrying } from '../../base/render/carrying'
import { extras } from '../../base/seams/extras'
import { hud } from '../../base/seams/hud'
import { show } from '../../base/seams/show'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { FightBattleMainControl } from '../../battle_mod/ui/panel_battle_main/FightBattleMainControl'
import { GameFightCooperationControl } from '../../battle_pve/figth_ui/GameFightCooperationControl'
import { GameFightPveControl } from '../../battle_pve/figth_ui/panel_pve_figth/GameFightPveControl'
import { BattleFiles } from '../../loading/BattleFiles'
import { warningLight } from '../castleWarning'
import { PvpChatMainControl } from '../PvpChatMainControl'
import { PveCooperationDescribeControl } from '../panel_pve_cooperation_describe/PveCooperationDescribeControl'
import { PveBattleHeroInfoControl } from '../panel_pve_heroInfo/PveBattleHeroInfoControl'
import { GameBattleSceneBuffControl } from '../panel_pve_scene_buff/GameBattleSceneBuffControl'
import { PvpReleaseMePlayerSkillControl } from '../panel_pvp_player_skill/PvpReleaseMePlayerSkillControl'
import { PvpReleaseOtherPlayerSkillControl } from '../panel_pvp_player_skill/PvpReleaseOtherPlayerSkillControl'
import { pictureOf } from './deckCards'
import { hudSounds } from './hudSounds'
import { PvePlayChatControl } from './PvePlayChatControl'
import { PvePlayControl } from './PvePlayControl'
import { addBuildTowerInfo, addTowerPopWord } from './popWords'
import { emotesOf } from './quickTalk'
import * as skillGauges from './skillGauges'

/** From the sign of energy to its left. The number on its right has just changed, and stays in sight. */
const BESIDE_COUNTER = -74

const play = PvePlayControl.getInstance
const versus = FightBattleMainControl.getInstance
const alone = GameFightPveControl.getInstance
const heroInfo = PveBattleHeroInfoControl.getInstance
/** The screens of two players. */
const screens = () => [versus(), GameFightCooperationControl.getInstance()]

export function plugIn(): void {
  followOwnBoard()
  followMode()
  carryHeroes()
  hud.roundOpens = () => {
    play().updateData()
    for (const screen of screens()) screen.updateData()
    versus().announceWave()
  }
  hud.closeForEnd = closeForEnd
  RecieveFight.handle({
    __sc__p_fight_expression: said => PvePlayChatControl.getInstance().recieve_showExpression(said),
  })
}

/** Energy, deck and what the heroes on the board tell. */
function followOwnBoard(): void {
  // Kills and robots may change the energy many times in a tick. The next frame has less to do.
  hud.setSpUI = () => timer.frameOnce(1, play(), play().setSpUI)
  hud.floatEnergy = amount => {
    const point = play().getGoldPosition()
    show.addSpAddByPosition(point.x + BESIDE_COUNTER, point.y, amount)
    point.recover()
  }
  hud.updateOtherPresence = () => play().updateOtherPresence()
  hud.updateOtherHeros = () => play().updateOtherHeros()
  hud.updatePveDamageAnimation = () => play().updatePveDamageAnimation()
  hud.updateHeroIconFunctionData = (camp, heroId, value) =>
    play().updateHeroIconFunctionData(camp, heroId, value)
  hud.updataSuperExtAttribute = () => play().updataSuperExtAttribute()
  hud.updateDeckBar = (heroId, bar, passedMs, fullMs) => play().updateDeckBar(heroId, bar, passedMs, fullMs)
  hud.addTowerPopWord = addTowerPopWord
  hud.addBuildTowerInfo = ({ voRole }) => {
    hud.setSpUI()
    addBuildTowerInfo(voRole)
  }

  Object.assign(hud, skillGauges satisfies Partial<typeof hud>)
}

/** Lives, waves, bosses and time. */
function followMode(): void {
  hud.updateHp = camp => {
    versus().updateHp(camp)
    alone().updateHp()
    PlayerAvatars.showLives(camp)
  }
  hud.updateMonsterCloseFinal = isClose => {
    for (const screen of screens()) screen.updateMonsterCloseFinal(isClose)
  }
  hud.setPveMonsterOrBoss = phase => versus().setPveMonsterOrBoss(phase)
  hud.nextWaveComes = () => versus().announceWave()
  hud.stopGameTimer = () => {
    for (const screen of [...screens(), alone()]) screen.stopGameTimer()
  }
  hud.bossEnters = monsterId => versus().announceBoss(monsterId)
  hud.setBossHp = (boss, isNew) => {
    for (const screen of screens()) screen.setBossHp(boss.campId, boss, isNew)
  }
  hud.monsterGone = monster => {
    for (const screen of screens()) screen.monsterGone(monster)
  }
  reconnectHooks.restored.push(() => versus().showDamageSencond())
}

function closeForEnd(): void {
  extras.resetHelper()
  // The explanation of a hero or a skill, if one is open.
  root.hidePopup()
  for (const panel of [
    PvePlayChatControl,
    PvpChatMainControl,
    PveBattleHeroInfoControl,
    GameBattleSceneBuffControl,
    PveCooperationDescribeControl,
    PvpReleaseMePlayerSkillControl,
    PvpReleaseOtherPlayerSkillControl,
  ])
    panel.getInstance().hideScene()
  hud.stopGameTimer()
  play().fade()
  if (play().isOnStage) play().view.m_towerLevelUp_tip_container.removeFromParent()
  BossPrize.getInstance().destroy()
  BattleSounds.getInstance().end()
}

/** While a finger holds a hero. */
function carryHeroes(): void {
  carrying.showHeroInfo = (tower, isAutoHide) => heroInfo().showScene(tower.m_voItemHero, isAutoHide)
  carrying.hideHeroInfo = () => heroInfo().hideScene()
  carrying.updateRecoverState = (state, tower) => play().updateRecoverState(state, tower)
  carrying.getRecoverY = () => {
    const point = play().getRecoverPos()
    const { y } = point
    point.recover()
    return y
  }
}

export function files(): SubloadItem[] {
  const wanted = new BattleFiles()
  for (const id of Object.values(hudSounds)) wanted.addSound(id)
  const cards = VOPveControl.getInstance().getBattleAllHeroList().map(pictureOf).filter(Boolean)
  return [
    ...[UI_ViewPvePlay, UI_ViewGameFightBattle, UI_ViewBattleHeroInfo].flatMap(filesOf),
    ...cards.map(file => VOSubloadItem.create(file, AssetType.picture)),
    ...wanted.list,
  ]
}

export function laterFiles(): SubloadItem[] {
  const wanted = new BattleFiles()
  if (hasTalk()) for (const id of CAMPS.flatMap(emotesOf)) addEmote(wanted, id)
  return wanted.list
}

function addEmote(wanted: BattleFiles, id: number): void {
  wanted.add(ItemTableData.getData(id)?.icon, AssetType.picture)
  wanted.addAssetAnimations(ItemExpressionTableData.getData(id)?.animationId ?? 0)
}

const hasOther = (): boolean => VOGameMatchControl.getInstance().getRoleMap().size > 1

/** There is nobody to talk to in the tutorial, or in a battle for one. */
const hasTalk = (): boolean => hasOther() && !VOPveControl.getInstance().isGuideMod()

/** The panels close with the battle's screen. Other modes open their own over the common bars. */
export function enter(): void {
  const battle = VOPveControl.getInstance()
  BattleFrames.getInstance().addMoving(warningLight)
  PvePlayControl.getInstance().scene.showScene()
  if (battle.isBattleMod() || battle.isGuideMod()) FightBattleMainControl.getInstance().scene.showScene()
  else if (battle.isCooperationMod()) GameFightCooperationControl.getInstance().scene.showScene()
  else if (battle.isRoguelikeMod()) GameFightPveControl.getInstance().scene.showScene()
  if (hasTalk()) PvePlayChatControl.getInstance().scene.showScene()
  // A line of the chat would tell who an unknown rival is.
  const mayWrite = hasTalk() && !hidesRival(battle.typeMod) && !PageGlobals.isShieldShareAndChat()
  PvpChatMainControl.getInstance().begin(PvePlayControl.getInstance().view.m_btn_chat, mayWrite)
}

export function exit(): void {
  BattleFrames.getInstance().removeMoving(warningLight)
}
