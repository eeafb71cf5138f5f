import { SociatyWarBossLevelTableDataUtils } from '@/modules/utils/guild'
import { setting } from '@/modules/utils/setting'
import { BossRewardOrderInfoTableData } from '@/staticdata/shop'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { mayDecide } from '../../base/actions/acting'
import { BattleLoop } from '../../base/BattleLoop'
import { FightType } from '../../base/fightTypes'
import { Camp, NetMod, Side } from '../../base/kinds'
import { MonsterKind, MonsterType } from '../../base/monster/monsterKinds'
import { PveMonsterControl } from '../../base/monster/PveMonsterControl'
import { PveActionControl } from '../../base/PveActionControl'
import { LIVES, TICK_MS } from '../../base/rules'
import type { UnionBoss } from '../../base/seams/extras'
import type { VOMonster } from '../../base/vos/VOMonster'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { VOPveReportControl } from '../../base/vos/VOPveReportControl'
import { bossPool } from './bossPool'

export interface VOPveBossInit {
  readonly bossID: number
  /** The monster that is placed. */
  readonly fightBossID: number
  /** What is left of it as the battle begins. */
  readonly bossHP: number
  readonly bossMaxHP: number
  readonly finalReduce?: number
}

/**
 * The battle against one great boss, of a guild or a bounty; `BattleSetup.boss` names it. It ends with the boss's
 * death. Without a fight server this client also ends it when its time is up, the damage has reached its cap, or
 * the boss could not be set up.
 */
export class VOPveUnionBossControl implements UnionBoss {
  static readonly getInstance = single(() => new VOPveUnionBossControl())

  initData: VOPveBossInit | undefined
  /** Kept here, since the boss's record goes back to its pool before the report is made. */
  hp_really = 0
  realTotalDamage = 0

  private isEnded = false

  get bossID(): number {
    return this.initData?.bossID ?? 0
  }

  get bossHP(): number {
    return this.initData?.bossHP ?? 0
  }

  /** By the battle's own clock, which a restored battle takes up again. */
  get secondsLeft(): number {
    return setting('battle_sociaty_war_timeout_server') - (BattleLoop.getInstance().ticks * TICK_MS) / 1000
  }

  is(monster: VOMonster): boolean {
    return monster.csvMonsterData.type === MonsterType.unionBoss
  }

  isSingle(): boolean {
    return VOPveControl.getInstance().netMod === NetMod.robot
  }

  /** Nothing in other battles, or where the tables lack the boss. It can be asked before the battle begins. */
  findBoss(): VOPveBossInit | undefined {
    const battle = VOPveControl.getInstance()
    const { boss } = battle.setup
    if (!boss || !battle.isUnionBoss()) return undefined
    const { bossID, bossLevel = 0, bossHP = 0, bossMaxHP = 0 } = boss
    if (battle.typeMod === FightType.bountyBoss) {
      const row = BossRewardOrderInfoTableData.getData(bossID)
      if (!row) LogUtils.error('Error:BossRewardOrderInfoTableData 没找到对应表', boss)
      return row && { bossID, fightBossID: row.fightBossIDDouble, bossHP: row.maxHp, bossMaxHP: row.maxHp }
    }
    const row = SociatyWarBossLevelTableDataUtils.getDataByIDAndLevel(bossID, bossLevel)
    if (!row) return void LogUtils.error('Error:SociatyWarBossLevelTableData 没找到对应表', boss)
    const fightBossID = this.isSingle() ? row.fightBossIDSingle : row.fightBossIDDouble
    return { bossID, fightBossID, bossHP, bossMaxHP, finalReduce: row.finalReduce }
  }

  resetData(): void {
    const monsters = PveMonsterControl.getInstance()
    this.destroy()
    this.initData = this.findBoss()
    if (!this.initData) return
    const { fightBossID: id, bossHP, bossMaxHP: hp, finalReduce } = this.initData
    VOPveReportControl.getInstance().updateUnionBossBaseInfo()
    monsters.recordPools.set(MonsterType.unionBoss, bossPool())
    const boss = monsters.addMonster({
      id,
      homeaway: Side.home,
      kind: MonsterKind.special,
      hp,
      speed: 0,
      finalReduce,
    })
    if (boss) boss.voRole.setHp(bossHP, hp, true)
    // One that can't be placed must not count as beaten.
    else this.initData = undefined
  }

  /** Only true values kill. */
  bossChanged(hp: number, isTrue: boolean): void {
    this.hp_really = hp
    this.realTotalDamage = Math.max(0, this.bossHP - hp)
    if (isTrue && hp <= 0) this.endUnionBoss('Boss 死亡')
  }

  refresh(): void {
    if (!VOPveControl.getInstance().isUnionBoss() || !this.isSingle()) return
    if (!this.initData) this.endUnionBoss('No Boss')
    else if (this.hp_really <= 0) this.endUnionBoss('Boss 死亡')
    else if (this.secondsLeft <= 0) this.endUnionBoss('Time Out')
    else if (this.realTotalDamage >= setting('sociaty_war_single_max_damage'))
      this.endUnionBoss('联盟战单人模式伤害超上限，强制结束')
  }

  destroy(): void {
    this.initData = undefined
    this.hp_really = this.realTotalDamage = 0
    this.isEnded = false
  }

  private endUnionBoss(reason: string): void {
    if (this.isEnded || !mayDecide()) return
    this.isEnded = true
    LogUtils.info('联盟赛结束：', reason)
    PveActionControl.getInstance().playerBloodChange(Camp.own, LIVES, 0)
  }
}
