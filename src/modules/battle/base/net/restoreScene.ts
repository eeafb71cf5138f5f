/*
 * Rebuilds a running battle from a scene: the board is emptied, then waves, players, phase,
 * towers, monsters, trainers, player skills and traps return from the scene's records.
 * restoreScene fixes the order, and each step writes straight into the battle's shared controls,
 * so later steps lean on what earlier ones have left there. Units come first and what hangs on
 * them second: all towers stand before their skills and buffs return, and monsters get their buffs
 * near the end. Records whose side or unit can't be resolved are passed over. The restored
 * callbacks run last, on the finished state.
 */
import type {
  PTCL_T_Fight_BattleReport,
  PTCL_T_Fight_Monster_Info_Struct,
  PTCL_T_Reconnect_Monster_Info_Struct,
  PTCL_T_Reconnect_Skill_Struct,
  PTCL_T_Scene_Tower,
  PTCL_T_SceneInfo,
} from '@/modules/protocol/fight'
import { CSVPveBuffData } from '@/staticdata/skills'
import { campOfSide } from '../actions/acting'
import { BattleLoop } from '../BattleLoop'
import { PvePositionBuffControl } from '../buff/PvePositionBuffControl'
import { PveBulletControl } from '../bullet/PveBulletControl'
import { VOPveExtAttributeControl } from '../ext_attribute/VOPveExtAttributeControl'
import { BattleState, CAMPS, Camp, MonsterState, Side, TowerState } from '../kinds'
import { tellTrainersOfShield } from '../monster/addMonsterBirthBuff'
import { copyResistances, type Resistances } from '../monster/MonsterSpawn'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { PveActionControl } from '../PveActionControl'
import { PveIDUtils } from '../PveIDUtils'
import { PveWaveControl } from '../PveWaveControl'
import { MOST_WAVES, TICK_MS } from '../rules'
import { hud } from '../seams/hud'
import { parts } from '../seams/parts'
import { show } from '../seams/show'
import { takeLookOf } from '../skilleffect/boss/protection'
import { goOnRaging } from '../skilleffect/burst'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { PveStateControl } from '../state/PveStateControl'
import type { BOTower } from '../tower/BOTower'
import { planTower } from '../tower/building'
import { restoreCounts } from '../tower/counters'
import { checkAverageMixLvSoon } from '../tower/heroChecks'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOMonsterSummon } from '../vos/VOMonsterSummon'
import { VOPveControl } from '../vos/VOPveControl'
import { VOPveReportControl } from '../vos/VOPveReportControl'
import { VORandomSeedControl } from '../vos/VORandomSeedControl'
import { reduceOf, spawnOf } from './monsterInfo'
import { reconnectHooks } from './reconnectHooks'
import { restoreBroughtUnits } from './sceneOfBroughtUnits'
import { playerAt, resetPlayerInfo } from './sceneOfPlayers'
import { resetBuffs, restoreBuffs } from './sceneUnits'

// Makes the running battle what a scene says. The scene may be the other client's, so what doesn't exist is left out.

const PHASES: readonly number[] = [
  BattleState.start,
  BattleState.monsters,
  BattleState.boss,
  BattleState.waveEnd,
]

/**
 * A function and not a constant, so that the control is asked for when a restore runs and not
 * while this module loads.
 */
const battle = () => VOPveControl.getInstance()

/** An empty scene changes nothing. */
export function restoreScene(scene: PTCL_T_SceneInfo): void {
  // Checked before clearField, so a scene in any other phase leaves the battle as it stands
  // instead of emptying the board.
  if (!PHASES.includes(scene.battleState)) return
  clearField()
  resetWaveInfo(scene)
  // Towers are built at their heroes' levels. What their building gives the players is put right afterwards.
  resetPlayerInfo(scene.playerInfo)
  hud.roundOpens()
  // Needs resetWaveInfo before it, since the place in the timeline is set for the wave that is
  // current by then.
  resetPhase(scene)
  PvePositionBuffControl.getInstance().setReconnectData(scene.positionBuffVec)
  VOPveExtAttributeControl.getInstance().setReconnectExtData(scene.extAttributeVec)
  // Towers return before any monster has its buffs, because sourceOf looks for the giver of a buff
  // on its square. Without the tower there, the buff would get a rebuilt copy as its source.
  resetTowerInfo(scene.towerInfo)
  for (const record of scene.monsters) resetMonsterInfo(record)
  // Follows the adding of the monsters, so that the scene has the last word on the ids, whatever
  // addMonster has done to them.
  PveIDUtils.setMonsterIDStruct(scene.monsterIds)
  resetSummonMonsterInfo(scene.summonMonsters)
  resetPlayerInfo(scene.playerInfo)
  restoreBroughtUnits(scene)
  reconnectHooks.duelMatch?.restore(scene)
  resetReportInfo(scene.reportData)
  reconnectHooks.mythicPlus?.restore(scene)
  // An immune monster would refuse what the players' skills have given it before.
  for (const record of scene.monsters) restoreMonsterBuffs(record)
  PveActionControl.getInstance().checkMagicPillHero(Camp.own)
  hud.setSpUI()
  hud.updateOtherHeros()
  hud.updataSuperExtAttribute()
  for (const restored of reconnectHooks.restored) restored(scene)
}

/**
 * Takes away what is on the board before anything returns. Monsters come back under the gids
 * written in the scene, so one left behind could share its gid with a restored one.
 */
function clearField(): void {
  const monsters = PveMonsterControl.getInstance()
  parts.drag?.destroy?.()
  monsters.destroy()
  PveTowerControl.getInstance().removeAllTower()
  PveSkillEffectControl.getInstance().endUnitEffects()
  battle().removeMarkers()
  parts.rollers?.destroy?.()
  PveBulletControl.getInstance().destroy()
  // Hits that have not been sent were on monsters that are gone.
  PveActionControl.getInstance().setRoleMonsterInfo()
  monsters.removeCacheMonsterHp()
  monsters.resetBossSeed()
  monsters.isWaveSync = false
}

/** Wave by wave, so that the same bosses are drawn. */
function resetWaveInfo({ wave, bossIDIndex, refreshWave }: PTCL_T_SceneInfo): void {
  const waves = PveWaveControl.getInstance()
  waves.stop()
  waves.setWave(0, 0)
  waves.resetCurrentBattleBossID()
  waves.setCurrentBattleBossID()
  // With wave 3 in the scene, nextUnit(true) is repeated until getWave() gives 3. MOST_WAVES
  // bounds the steps, so a wave number that is out of reach can't hang the client.
  for (let step = 0; waves.getWave() < wave && step < MOST_WAVES; step++) waves.nextUnit(true)
  // Outside co-op the boss index and the jump unit stay as the steps above have left them.
  if (!battle().isCooperationMod()) return
  waves.bossIndex = bossIDIndex
  waves.setPVEInfoJumpUnit(refreshWave)
}

function resetPhase({
  battleState,
  sceneTime,
  waveTimelineIndex,
  waveTimelineIndexPassTime,
}: PTCL_T_SceneInfo): void {
  const states = PveStateControl.getInstance()
  const waves = PveWaveControl.getInstance()
  // The phase is entered first, since the time below is measured against the timeLeft of a phase
  // that has just begun.
  states.switchState(battleState)
  if (states.isPlay())
    waves.setWaveTimelineIndex(Math.max(waveTimelineIndex, 0), Math.max(waveTimelineIndexPassTime, 0))
  if (battleState === BattleState.boss) waves.pause()
  // A boss phase with a sceneTime of 0 loses its timer instead of ending at once. Otherwise the
  // smaller time wins: with 30000 left in the fresh phase, a scene's 12000 gives 12000, while
  // 90000 stays at 30000. Where timeLeft is not finite, co-op turns the time into whole ticks,
  // rounded down.
  if (battleState === BattleState.boss && !sceneTime) states.removeBossStateTimer()
  // No phase takes longer than one that has just begun: a rival's scene could make this one endless.
  else if (Number.isFinite(states.timeLeft)) states.timeLeft = Math.min(sceneTime, states.timeLeft)
  else if (battle().isCooperationMod()) BattleLoop.getInstance().ticks = Math.floor(sceneTime / TICK_MS)
}

function resetTowerInfo(records: readonly PTCL_T_Scene_Tower[]): void {
  // Cleared for both camps first. buildTower sets it again for a camp that gets a tower, so it
  // stays false where the scene has none.
  for (const camp of CAMPS) battle().getPlayerInfoByCamp(camp).isFirstTower = false
  // A record that can't be built leaves undefined in its slot, so that a tower and its record keep
  // the same index.
  const built = records.map(buildTower)
  // What a tower gets may come from one that is built after it.
  for (const [at, tower] of built.entries()) {
    if (!tower) continue
    restoreSkills(tower, records[at].skillVector)
    resetBuffs(tower, records[at].buffVector)
    goOnRaging(tower)
  }
  // The scene may have been taken after a build, and before the pharaohs followed it.
  for (const camp of CAMPS) checkAverageMixLvSoon(camp)
}

/**
 * Each step hands a failure on: an unknown side gives no player, without a player there is no
 * plan, and without a plan nothing is built.
 */
function buildTower(record: PTCL_T_Scene_Tower): BOTower | undefined {
  const { heroID, posIndex, levelUpLevel, mixLevel, lockState } = record
  const towers = PveTowerControl.getInstance()
  const player = playerAt(record.roleIdentity)
  const plan = player && planTower(player.camp, heroID, posIndex, levelUpLevel, mixLevel)
  const seed = VORandomSeedControl.getInstance().getSeedIDByIndex(posIndex)
  const initialState = lockState ? TowerState.locked : TowerState.rest
  const tower = plan && towers.build(plan, seed, { initialState, skipOnceHooks: true })
  if (!tower) return undefined
  player.isFirstTower = true
  restoreCounts(tower.voRole, record.extendData.counts)
  towers.setCollectParamInt(tower, record.extendData.paramInt)
  return tower
}

/** Skills that it lacks are those that it has learnt in the battle. */
function restoreSkills(tower: BOTower, records: readonly PTCL_T_Reconnect_Skill_Struct[]): void {
  for (const { skillID, cdtime, enable } of records) {
    // The clock is looked up again after this, since the first lookup found none. If there is
    // still none, the rest of the record is passed over.
    if (!tower.getSkillRefreshByID(skillID)) tower.addSkillByID(skillID)
    const clock = tower.getSkillRefreshByID(skillID)
    clock?.setTowerCDSkillPass(cdtime)
    if (clock && PveTowerControl.getInstance().isCollectSkillEnable(tower)) clock.enable = enable
  }
}

function resetMonsterInfo(record: PTCL_T_Reconnect_Monster_Info_Struct): void {
  const { id, gid, roleIdentity: homeaway, blood, sp, speed, physicalReduce, magicReduce, distance } = record
  // The dead, gids of 0 or less and unknown sides don't come back. restoreMonsterBuffs skips a gid
  // without a monster, so nothing else has to know of them.
  if (blood.hp <= 0 || gid <= 0 || !campOfSide(homeaway)) return
  const resistances = {} as Resistances
  copyResistances(blood, resistances)
  // It is added with full hp and shield, and setHp below then takes off what it had lost. A
  // monster with 300 of 1000 hp enters with 1000 and is set to 300 of 1000.
  const bo = PveMonsterControl.getInstance().addMonster({
    id,
    gid,
    homeaway,
    kind: 0,
    sp,
    speed,
    physicalReduce,
    magicReduce,
    distance,
    ...resistances,
    hp: blood.hpMax,
    shield: blood.shieldMax,
    finalReduce: reduceOf(record.finalReduce),
    attackLv: record.attackLv,
    // A guild's boss has no speed, and stands.
    state: speed > 0 ? MonsterState.walk : MonsterState.idle,
  })
  if (!bo) return
  const monster = bo.voRole
  PveMonsterControl.getInstance().markBounty(monster)
  monster.setHp(blood.hp, blood.hpMax, true, blood.shield, blood.shieldMax)
  tellTrainersOfShield(bo)
  monster.hitNums = record.hitNums
  if (monster.csvMonsterData.battleMainBoss) hud.setBossHp(monster)
  for (const skillId of record.releasedSkill) {
    monster.pushReleasedSkill(skillId)
    takeLookOf(monster, skillId)
  }
  // Clocks are matched by skill id and not by place. A record without a clock of that id changes
  // nothing.
  for (const { skillID, cdtime } of record.skillVector)
    bo.getskillRefresher()
      .find(clock => clock.getSkillData().id === skillID)
      ?.setSkillCDPass(cdtime)
}

function restoreMonsterBuffs({
  gid,
  buffVector,
  buffOneTimeVec,
}: PTCL_T_Reconnect_Monster_Info_Struct): void {
  const bo = PveMonsterControl.getInstance().getMonsterByGid(gid)
  if (!bo) return
  const monster = bo.voRole
  // The answer is dropped on purpose of keeping buffs: what the monster got with its return stays,
  // even if the record lacks it. resetBuffs, used for towers, would remove such buffs unless they
  // are auras.
  restoreBuffs(bo, buffVector)
  // With 7 and 9 in the scene and 7 already on the monster, just 9 is added, so the effect of 7
  // isn't shown twice.
  for (const buffId of buffOneTimeVec.filter(one => !monster.buffOneTimeVec.includes(one))) {
    const row = CSVPveBuffData.getData(buffId)
    monster.buffOneTimeVec.push(buffId)
    if (row?.oneTime && row.oneTimeEffect) show.oneTimeEffect(monster, row.oneTimeEffect)
  }
}

function resetSummonMonsterInfo(records: readonly PTCL_T_Fight_Monster_Info_Struct[]): void {
  const monsters = PveMonsterControl.getInstance()
  monsters.resetSummonMonsterQueue()
  // The wave's own pattern is newer than what may have waited since the wave before.
  const withPattern: readonly number[] = CAMPS.filter(
    camp => battle().getPlayerInfoByCamp(camp).summonMonsterInfo,
  )
  // withPattern is settled before this loop. Asked inside it, the first record would fill
  // summonMonsterInfo and shut out the next one; as it is, the last record of a camp stays as its
  // pattern.
  for (const record of records) {
    const player = playerAt(record.roleIdentity)
    if (!player) continue
    // Called up to twice for a record, with a pooled object for the queue and a separate one for
    // the player, so that the two don't share one.
    const filled = (summon: VOMonsterSummon) =>
      summon.reset(record.id, spawnOf(record), record.hpMax, record.shieldMax)
    const isHome = record.roleIdentity === Side.home
    const queue = isHome ? monsters.summonMonsterQueue_home : monsters.summonMonsterQueue_away
    queue.waiting.push(filled(VOMonsterSummon.pool.getObj()))
    if (!withPattern.includes(player.camp)) player.summonMonsterInfo = filled(new VOMonsterSummon())
  }
}

function resetReportInfo(report: PTCL_T_Fight_BattleReport): void {
  const reports = VOPveReportControl.getInstance()
  // A scene without report data leaves the running report and the damage totals alone.
  if (!report.fightRoleInfo.size) return
  reports.resetReportConnect(report)
  for (const hero of battle().getBattleAllHeroList()) {
    const told = reports
      .getRoleDetailInfo(hero.camp)
      ?.heros.values.find(({ heroID }) => heroID === hero.heroID)
    // A hero that the report doesn't name goes to 0 and doesn't keep the damage counted before the
    // restore.
    hero.damageTotal = told?.damageTotal.toNumber() ?? 0
  }
}
