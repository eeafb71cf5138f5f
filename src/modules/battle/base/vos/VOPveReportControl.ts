import {
  PTCL_T_Fight_BattleReport,
  PTCL_T_Fight_Report_Role,
  PTCL_T_Fight_Report_RoleHeroBuild,
  PTCL_T_Fight_Report_RoleHeroDetail,
  PTCL_T_Fight_Report_RoleMonster,
  PTCL_T_Fight_Report_RoleSociatyWarBoss,
} from '@/modules/protocol/fight'
import type { HashMap } from '@/utils/HashMap'
import { Int64 } from '@/utils/Int64'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { roleIdOf } from '../actions/acting'
import { CAMPS, Camp, NetMod } from '../kinds'
import { PveWaveControl } from '../PveWaveControl'
import { extras } from '../seams/extras'
import { outside } from '../seams/outside'
import type { VOMonster } from './VOMonster'
import { VOPveControl } from './VOPveControl'

type RoleDetail = PTCL_T_Fight_Report_Role

/** What the server is told of a battle besides its result. An offline battle has no report, and counts nothing. */
export class VOPveReportControl {
  static readonly getInstance = single(() => new VOPveReportControl())

  /** The player has given up. */
  isGiveUp = false
  /** In a race: the ids of the monsters that are counted, or belong to a scene's past. */
  readonly killed = new Set<number>()

  private m_detailData: PTCL_T_Fight_BattleReport | undefined
  /** By camp: the counters run at every kill, and shouldn't look for an id each time. */
  private details: (RoleDetail | undefined)[] = []

  resetReport(): void {
    const battle = VOPveControl.getInstance()
    const report = new PTCL_T_Fight_BattleReport()
    for (const camp of CAMPS) {
      const detail = new PTCL_T_Fight_Report_Role()
      detail.roleID = roleIdOf(camp)
      for (const { heroID, voItemHero } of battle.getBattleHeroList(camp))
        entryOf(
          detail.heros,
          Int64.of(voItemHero.serverData.uuid),
          PTCL_T_Fight_Report_RoleHeroDetail,
        ).heroID = heroID
      report.fightRoleInfo.putObj(detail.roleID, detail)
    }
    this.resetReportConnect(battle.netMod === NetMod.offline ? undefined : report)
  }

  /** Goes on with the report that the server has kept. */
  resetReportConnect(report: PTCL_T_Fight_BattleReport | undefined): void {
    this.isGiveUp = false
    this.killed.clear()
    this.m_detailData = report
    this.details = [undefined, ...CAMPS.map(camp => report?.fightRoleInfo.getObj(roleIdOf(camp)))]
  }

  getRoleDetailInfo(camp: number): RoleDetail | undefined {
    return this.details[camp]
  }

  /** Nothing for a hero that is in no deck: scripts and effects bring such ones. */
  getHeroUUID(camp: number, heroId: number): Int64 | undefined {
    const heros = this.details[camp]?.heros
    const uuid = heros?.getKey(heros.values.findIndex(hero => hero.heroID === heroId))
    if (heros && !uuid) LogUtils.warn('没有找到武将ID：', heroId)
    return uuid
  }

  // --- counting ---

  updateSP(camp: number, gained: number, current: number): void {
    const detail = this.details[camp]
    if (!detail) return
    detail.maxSp = Math.max(detail.maxSp, current)
    detail.cumulativeSp += gained
  }

  updateHerosBuild(camp: number, heroId: number): void {
    const hero = this.heroDetail(camp, heroId)
    if (hero) entryOf(hero.mixLevel, 1, PTCL_T_Fight_Report_RoleHeroBuild).buildNum++
  }

  updateHerosMix(camp: number, heroId: number, mixLevel: number): void {
    const hero = this.heroDetail(camp, heroId)
    if (hero) entryOf(hero.mixLevel, mixLevel, PTCL_T_Fight_Report_RoleHeroBuild).mixNum++
  }

  updateHerosLevelUp(camp: number, heroId: number, level: number): void {
    const hero = this.heroDetail(camp, heroId)
    if (hero) hero.maxFightLevel = Math.max(hero.maxFightLevel, level)
  }

  updateMonster(camp: number, monsterType: number): void {
    for (let each: number = Camp.own; each <= Camp.other; each++) {
      const detail = this.countsKill(each, camp) ? this.details[each] : undefined
      if (detail) entryOf(detail.typeMonster, monsterType, PTCL_T_Fight_Report_RoleMonster).deathNum++
    }
  }

  /** Whether a monster on the path of `pathCamp` counts for the camp. */
  countsKill(camp: number, pathCamp: number): boolean {
    return camp === pathCamp || VOPveControl.getInstance().isRace()
  }

  getMonsterDeathNumByType(monsterType: number, camp: number = Camp.own): number {
    return this.details[camp]?.typeMonster.getObj(monsterType)?.deathNum ?? 0
  }

  /** Of the own camp. */
  setMonsterDeathNumByType(monsterType: number, count: number): void {
    const detail = this.details[Camp.own]
    if (detail) entryOf(detail.typeMonster, monsterType, PTCL_T_Fight_Report_RoleMonster).deathNum = count
  }

  updateUnionBossBaseInfo(): void {
    for (const camp of CAMPS) {
      this.details[camp]?.sociatyWarBoss.clear()
      this.bossEntry(camp)
    }
  }

  updateUnionBossDetail(monster: VOMonster, camp: number, damage: number): void {
    const entry = extras.unionBoss()?.is(monster) ? this.bossEntry(camp) : undefined
    if (entry) entry.decHP = whole(entry.decHP.toNumber() + damage)
  }

  // --- finishing ---

  getReportInfo(isWin = false): PTCL_T_Fight_BattleReport | undefined {
    const battle = VOPveControl.getInstance()
    const report = this.m_detailData
    if (!report) return undefined
    report.isWin = isWin
    report.fightType = battle.typeMod
    report.fightModule = battle.netMod
    report.giveupVsRobot = Number(this.isGiveUp)
    report.fightTime = extras.fightTime()
    for (const camp of CAMPS) this.finish(camp)
    if (battle.isUnionBoss()) this.fixUnionBossOverflow()
    outside.completeReport(report)
    return report
  }

  private finish(camp: number): void {
    const waves = PveWaveControl.getInstance()
    const detail = this.details[camp]
    if (!detail) return
    detail.round = waves.getWave()
    if (camp === Camp.own) detail.lastMonsterTime = waves.getTotalTime()
    for (const { heroID, damageTotal, m_skinGroupID } of VOPveControl.getInstance().getBattleHeroList(camp)) {
      const hero = this.heroDetail(camp, heroID)
      if (!hero) continue
      hero.damageTotal = whole(damageTotal)
      hero.heroSkinGroupID = m_skinGroupID
    }
  }

  /** The last hits go beyond what the boss had left: both share what it really lost, by what each has dealt. */
  private fixUnionBossOverflow(): void {
    const boss = extras.unionBoss()
    const [own, other] = CAMPS.map(camp => this.bossEntry(camp))
    if (!boss || !own || !other) return
    const [a, o] = [own, other].map(({ decHP }) => Math.abs(decHP.toNumber()))
    const real = boss.bossHP - boss.hp_really
    const share = a + o ? Math.floor(real * (a / (a + o))) : 0
    boss.realTotalDamage = real
    own.decHP = whole(share)
    other.decHP = whole(a + o ? real - share : 0)
    own.totalDecHP = other.totalDecHP = whole(real)
  }

  private heroDetail(camp: number, heroId: number): PTCL_T_Fight_Report_RoleHeroDetail | undefined {
    const uuid = this.getHeroUUID(camp, heroId)
    return uuid && this.details[camp]?.heros.getObj(uuid)
  }

  private bossEntry(camp: number): PTCL_T_Fight_Report_RoleSociatyWarBoss | undefined {
    const detail = this.details[camp]
    if (!detail) return undefined
    const entry = entryOf(detail.sociatyWarBoss, 0, PTCL_T_Fight_Report_RoleSociatyWarBoss)
    entry.bossID = extras.unionBoss()?.bossID ?? 0
    return entry
  }
}

const whole = (amount: number): Int64 => Int64.of(Math.floor(amount))

/** Made where it is missing. */
function entryOf<Key, Entry>(map: HashMap<Key, Entry>, key: Key, kind: new () => Entry): Entry {
  if (!map.containsKey(key)) map.putObj(key, new kind())
  return map.getObj(key)!
}
