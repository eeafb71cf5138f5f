import './broughtUnits'
import './modeBuffs'
import '../battle_duel/duelSpirit'
import '../cooperation_union_boss/vos/bossPart'
import '../battle_pve/vos/trialParts'
import '../battle_mythic_plus/vos/mythicParts'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import { ConfigIntTableDataUtils } from '@/modules/utils/ConfigIntTableDataUtils'
import { PveCampaignTableData } from '@/staticdata/pve'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { AIPlayerControl } from './ai/AIPlayerControl'
import { BattleLoop } from './BattleLoop'
import type { BattleSetup } from './BattleSetup'
import { chance } from './chance'
import { PveEnergyControl } from './energy/PveEnergyControl'
import { FIGHT_RULES } from './fightTypes'
import { BattleState, NetMod } from './kinds'
import { PveLiveItemControl } from './liveitem/PveLiveItemControl'
import { PveMapControl } from './map/PveMapControl'
import { PveMonsterControl } from './monster/PveMonsterControl'
import { PveIDUtils } from './PveIDUtils'
import { PveWaveControl } from './PveWaveControl'
import { PlayerActions } from './record/PlayerActions'
import { LIVES, SUMMON_COST } from './rules'
import { endScreens } from './seams/endScreens'
import { extras } from './seams/extras'
import { hud } from './seams/hud'
import { outside } from './seams/outside'
import { parts } from './seams/parts'
import { show } from './seams/show'
import { transport } from './seams/transport'
import { PveShowCloseFinalControl } from './showCloseFinal/PveShowCloseFinalControl'
import { PveStateControl } from './state/PveStateControl'
import { AFTER_BATTLE, tearDown } from './tearDown'
import { PveTowerControl } from './tower/PveTowerControl'
import { PveTweenControl } from './tween/PveTweenControl'
import { VOPveControl } from './vos/VOPveControl'
import { VOPveReportControl } from './vos/VOPveReportControl'
import { VORandomSeedControl } from './vos/VORandomSeedControl'

/** The speeds that the server may ask for, in tenths. */
const SERVER_SPEEDS = [18, 24]

/** What a script of the tutorial puts back in a camp. */
export interface GuideReset {
  readonly towers?: boolean
  readonly monsters?: boolean
  readonly heroLevels?: boolean
  readonly lives?: boolean
  readonly energy?: boolean
  readonly summonCost?: boolean
}

/** The life of a battle: `enterGame`, its files load, `begin`, `showPveEnd`, `destroy`. */
export class PveControl {
  static readonly getInstance = single(() => new PveControl())

  private m_speed = 1

  /** False if no new battle comes of it: the running one goes on, or the player is led home. */
  enterGame(setup: BattleSetup): boolean {
    const battle = VOPveControl.getInstance()
    battle.setMatch(setup)
    if (!this.findCampaign(setup.campaignId)) outside.goHome()
    else if (outside.isAutoPve()) this.rejoin()
    else if (battle.isReconnectBattle && extras.isAbandoned()) this.abandon()
    else {
      this.prepare(setup)
      outside.loadBattle(battle.netMod === NetMod.online)
      return true
    }
    return false
  }

  /** Its files are there: the battle's time begins to run. */
  begin(): void {
    const ticker = PveTweenControl.getInstance()
    this.resetRound()
    PveEnergyControl.getInstance().start()
    PveShowCloseFinalControl.getInstance().reset()
    ticker.reset()
    ticker.addTween(BattleLoop.getInstance())
    PveStateControl.getInstance().switchState(BattleState.start)
  }

  /** Queues, generators and waves as every round begins with them. The field must be empty. */
  resetRound(): void {
    const battle = VOPveControl.getInstance()
    const monsters = PveMonsterControl.getInstance()
    const waves = PveWaveControl.getInstance()
    VORandomSeedControl.getInstance().rewind()
    monsters.resetSummonMonsterQueue()
    PveIDUtils.resetMonsterIDs()
    monsters.removeCacheMonsterHp()
    PveTowerControl.getInstance().resetTowerSeed()
    monsters.resetBossSeed()
    extras.resetTrainerSeed()
    battle.resetMonKeyKingSeed()
    waves.setWave(0, 0)
    waves.stop()
    waves.parseGateLvInfo(battle.m_voPveBattleEnterInfo)
    PveStateControl.getInstance().opening.isNewRound = true
    VOPveReportControl.getInstance().resetReport()
  }

  pauseGame(): void {
    outside.stopFrameTick()
    PveTweenControl.getInstance().pause()
  }

  resumeGame(): void {
    outside.resumeFrameTick()
    PveTweenControl.getInstance().resume()
  }

  /** Opens the end screen that has put itself down for the fight type, as soon as the last blow has been seen. */
  showPveEnd(result: PTCL_S_Role_FightBalance): void {
    const refreshStop = FIGHT_RULES[result.type]?.refreshStop
    hud.closeForEnd()
    if (refreshStop === 'always' || (refreshStop === 'onLoss' && !result.bWin)) outside.stopDelayRefreshData()
    hud.showLastBlow(result, () => endScreens[result.type]?.(result))
  }

  destroy(): void {
    tearDown(AFTER_BATTLE)
  }

  /** Only kept here: the tutorial hands it to the frame tick. */
  setSpeed(speed: number, from = 'default'): void {
    this.m_speed = speed
    LogUtils.info(`修改pve战斗速度:${speed},from:${from}`)
  }

  getSpeed(): number {
    return this.m_speed
  }

  recievePveSpeed(tenths: number): void {
    const step = SERVER_SPEEDS.indexOf(tenths)
    this.setSpeed(step < 0 ? 1 : tenths / 10, `recievePveSpeed${tenths > 0 ? step + 2 : 0}`)
  }

  /** So many shakes of 100 ms. */
  shakeScene(count: number, delayMs = 0): void {
    if (count > 0) show.shake(count, delayMs)
  }

  guideGameObjectReset(camp: number, what: GuideReset): void {
    const player = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
    const towers = PveTowerControl.getInstance()
    const monsters = PveMonsterControl.getInstance()
    if (what.towers)
      for (const { voRole } of towers.getTowerDic().list)
        if (voRole.campId === camp) towers.removeTower(voRole.gid, true)
    if (what.monsters)
      for (const { voRole } of monsters.getBOMonstersDic().list)
        if (voRole.campId === camp) monsters.removeMonster(voRole.gid)
    if (what.heroLevels) for (const hero of player.m_heroList) hero.setLevel(1)
    if (what.lives) {
      player.hp = LIVES
      hud.updateHp(camp)
    }
    if (what.energy) player.setSP(ConfigIntTableDataUtils.getBattleInitSPNum())
    if (what.summonCost) player.random_sp = SUMMON_COST.first
    hud.setSpUI()
    AIPlayerControl.getInstance().resetAIPlayer()
  }

  /** An unknown campaign is played as the one before it. False if there was none. */
  private findCampaign(campaignId: number): boolean {
    const battle = VOPveControl.getInstance()
    const campaign = PveCampaignTableData.getData(campaignId || 1)
    if (battle.isRoguelikeMod()) battle.resetRoguelikeEnterInfo(campaignId)
    else if (campaign) battle.resetVOPveBattleEnterInfo(campaign, 0, false)
    else LogUtils.error(`关卡ID 报错 ==${campaignId}`)
    return !!battle.m_voPveBattleEnterInfo.m_csvPveBattleData
  }

  /** All that the list of the battle's files follows from. */
  private prepare(setup: BattleSetup): void {
    const battle = VOPveControl.getInstance()
    chance.reset(setup.chanceSeed)
    VORandomSeedControl.getInstance().setSeedArray(setup.seeds)
    PveIDUtils.reset()
    BattleLoop.getInstance().reset()
    PlayerActions.getInstance().reset(setup)
    battle.endTime = 0
    battle.resetPlayerInfo()
    PveMapControl.getInstance().reset(battle.m_voPveBattleEnterInfo)
    PveLiveItemControl.getInstance().reset()
  }

  /** The line broke and came back while the battle stayed loaded. */
  private rejoin(): void {
    const battle = VOPveControl.getInstance()
    if (battle.netMod !== NetMod.online) {
      extras.restoreRebotSceneInfo()
      return
    }
    transport.requestFight_loading_ready()
    if (battle.isRoguelikeMod()) transport.requestBattle_SceneInfoFinish()
  }

  /** A roguelike battle that a fresh login finds is not taken up again. */
  private abandon(): void {
    VOPveControl.getInstance().isReconnectBattle = false
    parts.reconnect?.destroy?.()
    transport.requestFight_give_up(0)
    parts.match?.destroy?.()
    outside.goHome()
  }
}
