import {
  type PTCL_S_Fight_Meteor_Position_SYNC,
  type PTCL_S_Fight_Round_Sync,
  type PTCL_S_Fight_SP_SYNC,
  type PTCL_T_Fight_SP_Struct,
  type PTCL_T_Player_Monster_Blood_Struct,
  type PTCL_T_SceneInfo,
  RecieveFight,
  SendFight,
} from '@/modules/protocol/fight'
import { SendRole } from '@/modules/protocol/role'
import type { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'
import { campOfRole, isOnline, roleIdOf } from '../actions/acting'
import { BuildAction } from '../actions/buildExtra'
import { AIPlayerControl } from '../ai/AIPlayerControl'
import { Camp } from '../kinds'
import { later } from '../later'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { extras } from '../seams/extras'
import { parts } from '../seams/parts'
import { show } from '../seams/show'
import { transport } from '../seams/transport'
import { VOPveControl } from '../vos/VOPveControl'
import { VOPveReportControl } from '../vos/VOPveReportControl'
import { VORandomSeedControl } from '../vos/VORandomSeedControl'
import { PveReconnectControl } from './PveReconnectControl'
import { ServicePlayerActionSyncControl } from './ServicePlayerActionSyncControl'

/**
 * What a running battle tells the fight server and hears from it. It needs no screen; `ServiceBattleControl` adds the
 * way in and the way out.
 */
export abstract class FightSyncService {
  /** From the fight's start to its end, or to that of its round. */
  protected isFighting = false
  private frameKey = 0

  /** The battle is on the screen and runs, if it didn't yet. */
  protected abstract beginBattle(): void

  /** The own energy was sent under this key, and the server has sent it back: the time between is the ping. */
  protected noteSent(_frameKey: number): void {}
  protected noteEcho(_frameKey: number): void {}

  /** Hits were sent, which the server always answers; and such an answer has come. */
  protected noteHits(): void {}
  protected noteHitsAnswered(): void {}

  /** The other player is away, and this client's robot plays for them; or they are back. */
  protected tellOfOther(_isAway: boolean): void {}

  /** Once, before the first battle. */
  plugIn(): void {
    const reconnect = PveReconnectControl.getInstance()
    parts.reconnect = reconnect
    extras.isReconnectIng = () => reconnect.isReconnectIng
    this.fillTransport()
    this.listen()
  }

  /** Whether what the fight server passes on finds no battle to apply it to. */
  giveUpSyncData(): boolean {
    return !this.isFighting
  }

  getCampByRoleID(roleId: Int64): number | undefined {
    return campOfRole(roleId)
  }

  requestBattle_sp_sync(sp: PTCL_T_Fight_SP_Struct): void {
    this.noteSent(++this.frameKey)
    SendFight.__cs__p_fight_sp_sync({ roleID: roleIdOf(Camp.own), timeFrame: this.frameKey, sp })
  }

  recieveBattle_sp_sync({ roleID, timeFrame, sp }: PTCL_S_Fight_SP_SYNC): void {
    if (campOfRole(roleID) === Camp.other)
      ServicePlayerActionSyncControl.getInstance().spChange(Camp.other, sp)
    else this.noteEcho(timeFrame)
  }

  requestBattle_Report_BattleInfo(): void {
    const data = isOnline() && VOPveReportControl.getInstance().getReportInfo()
    if (data) SendFight.__cs__p_fight_report_phase_result_to_fight({ data })
  }

  recieveBattle_WaveSync({ errorcode, round }: PTCL_S_Fight_Round_Sync): void {
    if (errorcode) {
      show.hint(`Error:${errorcode}`)
      return
    }
    PveMonsterControl.getInstance().recieveWaveSync(round)
    PveReconnectControl.getInstance().isCanReconnect = true
  }

  /**
   * Until the server hears that this is done, it drops what this client says. So it hears that also of a scene that can't be
   * restored whole: the player goes on with what there is of it.
   */
  takeScene(scene: PTCL_T_SceneInfo): void {
    this.beginBattle()
    if (isOnline()) this.setTrusteeship(false)
    try {
      PveReconnectControl.getInstance().recieveSceneInfo(scene)
    } finally {
      transport.requestBattle_SceneInfoFinish()
    }
  }

  requesBattle_getMeteorPosition(roleID: Int64): void {
    const camp = campOfRole(roleID)
    if (!camp) return
    const meteors = VOPveControl.getInstance().getPlayerInfoByCamp(camp).m_heroMeteorList
    SendFight.__cs__p_fight_meteor_position_sync({
      roleID,
      positionVec: meteors.map(({ position }) => position),
    })
  }

  private recieveMeteorPosition({ positionVec }: PTCL_S_Fight_Meteor_Position_SYNC): void {
    for (const [at, meteor] of VOPveControl.getInstance().m_playerInfoOther.m_heroMeteorList.entries()) {
      if ((positionVec[at] ?? meteor.position) === meteor.position) continue
      meteor.position = positionVec[at]
      meteor.resetEffect()
    }
  }

  /** While the other player is away, this client's robot plays for them. */
  private setTrusteeship(isOn: boolean): void {
    const other = VOPveControl.getInstance().m_playerInfoOther
    if (other.isTrusteeship === isOn) return
    other.isTrusteeship = isOn
    this.tellOfOther(isOn)
    AIPlayerControl.getInstance().setAIActive(Camp.other, isOn)
  }

  /** For a player who comes back, and plays for themselves from this very moment; or only for the server to keep. */
  private giveScene(roleID: Int64): void {
    const reconnect = PveReconnectControl.getInstance()
    if (!reconnect.isSettled) {
      later.call(0, () => this.giveScene(roleID), reconnect)
      return
    }
    if (campOfRole(roleID) === Camp.other) {
      this.setTrusteeship(false)
      reconnect.rewindGenerators()
    }
    SendFight.__cs__p_fight_scene_sync({ roleID, scene: reconnect.collectSceneInfo() })
  }

  private fillTransport(): void {
    const own = () => ({ roleID: roleIdOf(Camp.own) })
    const send = SendFight
    Object.assign(transport, {
      requestFight_give_up: type => send.__cs__p_fight_give_up({ type }),
      requestBattle_SceneInfoFinish: () => send.__cs__p_fight_scene_sync_finish({}),
      requestBattle_BattleInfo: () => this.requestBattle_Report_BattleInfo(),
      requestBattle_sp_sync: sp => this.requestBattle_sp_sync(sp),
      requestBattle_BuildTower: randomTower =>
        send.__cs__p_fight_random_tower_sync({ ...own(), randomTower }),
      requestBattle_mixTower: mixTower => send.__cs__p_fight_mix_tower_sync({ ...own(), mixTower }),
      requestBattle_levelupTower: (heroID, levelUpLevel) =>
        send.__cs__p_fight_level_tower_sync({ ...own(), heroID, levelUpLevel }),
      requestBattle_towerStateSync: towerState =>
        send.__cs__p_fight_tower_state_sync({ ...own(), towerState }),
      requestBattle_effectSync: effectStruct => send.__cs__p_fight_effect_sync({ ...own(), effectStruct }),
      requestBattle_NoticeOtherEffect: effectVec =>
        send.__cs__p_fight_notice_other_effect_sync({ ...own(), effectVec }),
      requestBattle_Monster_Info_sync: (action, monsterVec) =>
        send.__cs__p_fight_monster_info_sync({ ...own(), action, monsterVec }),
      requestBattle_Monster_Blood_sync: monsterBlood => {
        send.__cs__p_fight_monster_blood_sync({ monsterBlood })
        if (hasHits(monsterBlood)) this.noteHits()
      },
      requestBattle_player_blood: (playerBlood, monsterGid) =>
        send.__cs__p_fight_player_blood_sync({ playerBlood, monsterGid }),
      requestBattle_Monster_Position_Sync: monsterVec =>
        send.__cs__p_fight_monster_position_sync({ monsterVec }),
      requestBattle_RobotSceneInfo: fightScene =>
        SendRole.__cs__p_role_uploadrobotfightscene({
          fightScene,
          seedId: [...VORandomSeedControl.getInstance().getSeedArray()],
        }),
      requesBattle_getMeteorPosition: camp => this.requesBattle_getMeteorPosition(roleIdOf(camp)),
      uploadKillTowerDetail: detail => send.__cs__p_fight_fightkilltowerdetail(detail),
    } satisfies Partial<typeof transport>)
  }

  private listen(): void {
    const sync = ServicePlayerActionSyncControl.getInstance()
    const inFight =
      <Told>(take: (told: Told) => void) =>
      (told: Told): void => {
        if (!this.giveUpSyncData()) take(told)
      }
    RecieveFight.handle({
      __sc__p_fight_scene_sync: scene => this.takeScene(scene),
      __sc__p_fight_help_scene_sync: inFight(({ roleID }) => this.giveScene(roleID)),
      __sc__p_fight_replace: inFight(({ roleID }) => {
        if (campOfRole(roleID) === Camp.other) this.setTrusteeship(true)
      }),
      __sc__p_fight_round_sync: inFight(told => this.recieveBattle_WaveSync(told)),
      __sc__p_fight_sp_sync: inFight(told => this.recieveBattle_sp_sync(told)),
      __sc__p_fight_player_blood_sync: inFight(told => sync.playerBloodChange(told)),
      __sc__p_fight_monster_blood_sync: inFight(told => {
        this.noteHitsAnswered()
        sync.monsterHpChange(told)
      }),
      __sc__p_fight_random_tower_sync: told => {
        const isUrgent = told.randomTower.extData?.action === BuildAction.always
        if (isUrgent || !this.giveUpSyncData()) sync.buildSync(told)
      },
      __sc__p_fight_mix_tower_sync: inFight(told => sync.mixSync(told)),
      __sc__p_fight_level_tower_sync: inFight(told => sync.levelSync(told)),
      __sc__p_fight_tower_state_sync: inFight(told => sync.towerStateSync(told)),
      __sc__p_fight_effect_sync: inFight(told => sync.effectSync(told)),
      __sc__p_fight_notice_other_effect_sync: inFight(told => sync.noticeOtherEffect(told)),
      __sc__p_fight_monster_info_sync: inFight(told => sync.monsterInfoSync(told)),
      __sc__p_fight_meteor_position_sync: inFight(told => this.recieveMeteorPosition(told)),
      __sc__p_fight_monster_position_sync: inFight(({ monsterVec }) =>
        PveReconnectControl.getInstance().recieveMonsterPositionSync(monsterVec),
      ),
    })
  }
}

const hasHits = ({ values }: HashMap<Int64, PTCL_T_Player_Monster_Blood_Struct>): boolean =>
  values.some(({ monsterBlood }) => monsterBlood.values.some(({ monsterBlood: drops }) => drops.keys.length))
