import type {
  PTCL_C_Fight_FightKillTowerDetail,
  PTCL_T_Fight_Effect_Struct,
  PTCL_T_Fight_Monster_Info_Struct,
  PTCL_T_Fight_SP_Struct,
  PTCL_T_Mix_Tower_Struct,
  PTCL_T_Notice_Other_Effect_Struct,
  PTCL_T_Player_Monster_Blood_Struct,
  PTCL_T_Random_Tower_Struct,
  PTCL_T_Reconnect_Monster_Info_Struct,
  PTCL_T_SceneInfo,
  PTCL_T_Tower_State_Struct,
  PTCL_TDropBlood,
} from '@/modules/protocol/fight'
import type { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'
/**
 * What the battle tells the servers. The service that speaks to them puts itself here; what the other client did
 * comes back through `ServicePlayerActionSyncControl`.
 */
export const transport = {
  /** The records of one action, in one request under the own player's id. */
  requestBattle_NoticeOtherEffect: (_effectVec: PTCL_T_Notice_Other_Effect_Struct[]): void => {},
  /** A battle that only this client computes is decided. */
  reportResult: (_isWon: boolean): void => {},
  requestFight_loading_ready: (): void => {},
  requestBattle_SceneInfoFinish: (): void => {},
  /** 1: by the player's button in the battle; 0: otherwise. */
  requestFight_give_up: (_kind: 0 | 1): void => {},
  /** A roguelike battle has run its course. */
  requestRoguelikeEnd: (): void => {},
  /** The state of the battle, after every wave. */
  requestBattle_BattleInfo: (): void => {},
  // The service adds the own role id to all of these.
  requestBattle_BuildTower: (_tower: PTCL_T_Random_Tower_Struct): void => {},
  requestBattle_mixTower: (_merge: PTCL_T_Mix_Tower_Struct): void => {},
  requestBattle_levelupTower: (_heroId: number, _level: number): void => {},
  /** By square. */
  requestBattle_towerStateSync: (_states: HashMap<number, PTCL_T_Tower_State_Struct>): void => {},
  requestBattle_effectSync: (_effect: PTCL_T_Fight_Effect_Struct): void => {},
  requestBattle_sp_sync: (_change: PTCL_T_Fight_SP_Struct): void => {},
  requestBattle_Monster_Info_sync: (
    _action: number,
    _monsters: PTCL_T_Fight_Monster_Info_Struct[],
  ): void => {},
  /** The map is emptied when the call returns. */
  requestBattle_Monster_Blood_sync: (_drops: HashMap<Int64, PTCL_T_Player_Monster_Blood_Struct>): void => {},
  requestBattle_player_blood: (_drops: HashMap<Int64, PTCL_TDropBlood>, _monsterGid: number): void => {},
  requestBattle_Monster_Position_Sync: (_monsters: PTCL_T_Reconnect_Monster_Info_Struct[]): void => {},
  requestBattle_RobotSceneInfo: (_scene: PTCL_T_SceneInfo): void => {},
  /** Tells where the camp's meteors lie. */
  requesBattle_getMeteorPosition: (_camp: number): void => {},
  uploadKillTowerDetail: (_detail: PTCL_C_Fight_FightKillTowerDetail): void => {},
}
