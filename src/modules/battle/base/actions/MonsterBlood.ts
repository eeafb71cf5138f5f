import {
  PTCL_T_Monster_Blood_Struct,
  PTCL_T_Player_Monster_Blood_Struct,
  PTCL_TDropBlood,
} from '@/modules/protocol/fight'
import { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'
import { CAMPS } from '../kinds'
import { MonsterType } from '../monster/monsterKinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { transport } from '../seams/transport'
import { EffectType } from '../skilleffect/effectTypes'
import { runOnce } from '../tower/asking'
import type { VOMonster } from '../vos/VOMonster'
import { VOPveControl } from '../vos/VOPveControl'
import { VOPveReportControl } from '../vos/VOPveReportControl'
import type { VOTower } from '../vos/VOTower'
import { isOnline, roleIdOf } from './acting'
import { noteBossKiller } from './killDetail'

const SYNC_MS = 200
/** What a monster loses beyond this in one period is lost: the server takes no more. */
const GREATEST_DROP = 1_000_000_000

/** Damage to monsters. Online it is summed up and sent, and only the server's answer kills. */
export class MonsterBlood {
  /** By the role that is credited, the role whose monster it is, and the monster. */
  private readonly message = new HashMap<Int64, PTCL_T_Player_Monster_Blood_Struct>()
  /** Its innermost maps, by the two camps. */
  private drops: HashMap<number, PTCL_TDropBlood>[][] = []
  private timeLeft = SYNC_MS

  /** Without it nothing is summed up. */
  prepare(): void {
    this.reset()
    if (!isOnline() || VOPveControl.getInstance().isRoguelikeMod()) return
    for (const credited of CAMPS) {
      const byOwner = new PTCL_T_Player_Monster_Blood_Struct()
      this.message.putObj(roleIdOf(credited), byOwner)
      this.drops[credited] = []
      for (const owner of CAMPS) {
        const byMonster = new PTCL_T_Monster_Blood_Struct()
        byOwner.monsterBlood.putObj(roleIdOf(owner), byMonster)
        this.drops[credited][owner] = byMonster.monsterBlood
      }
    }
  }

  reset(): void {
    this.message.clear()
    this.drops = []
    this.timeLeft = SYNC_MS
  }

  /** A shield takes the whole hit, however little is left of it. */
  hit(monster: VOMonster, camp: number, damage: number, attacker: VOTower | undefined): void {
    const battle = VOPveControl.getInstance()
    const monsters = PveMonsterControl.getInstance()
    const isShielded = monster.shield > 0
    const hp = isShielded ? monster.hp : monster.hp - damage
    const shield = isShielded ? monster.shield - damage : monster.shield
    VOPveReportControl.getInstance().updateUnionBossDetail(monster, camp, damage)

    if (isOnline()) {
      this.add(monster, camp, isShielded ? 0 : damage, isShielded ? damage : 0)
      const killer = monster.hp > 0 && hp <= 0 ? attacker : undefined
      // The last of a shield is the server's to take, like the last hit point.
      if ((isShielded ? shield : hp) <= 0 && !battle.isRoguelikeMod()) {
        if (killer) noteBossKiller(monster, killer, damage)
        return
      }
      monsters.setMonsterHpByGid(monster.gid, hp, monster.hp_max, false, shield, monster.shield_max)
      if (killer) runOnce(killer, EffectType.equipBuffAtKill)
    } else if (battle.isUnionBoss() && monster.csvMonsterData.type === MonsterType.unionBoss)
      monsters.setMonsterHpByGid(monster.gid, monster.hp_really - damage, monster.hp_max_really, true, 0, 0)
    else monsters.setMonsterHpByGid(monster.gid, hp, monster.hp_max, false, shield, monster.shield_max)
  }

  /** Every period is sent, also an empty one. */
  refresh(elapsedMs: number): void {
    if (!isOnline()) return
    this.timeLeft -= elapsedMs
    if (this.timeLeft > 0) return
    this.timeLeft += SYNC_MS
    const maps = this.drops.flat()
    for (const { values } of maps)
      for (const drop of values) {
        drop.dropBlood = Math.min(drop.dropBlood, GREATEST_DROP)
        drop.dropShield = Math.min(drop.dropShield, GREATEST_DROP)
      }
    transport.requestBattle_Monster_Blood_sync(this.message)
    for (const map of maps) map.clear()
  }

  private add(monster: VOMonster, camp: number, blood: number, shield: number): void {
    const drops = this.drops[camp]?.[monster.campId]
    if (!drops) return
    let drop = drops.getObj(monster.gid)
    if (!drop) {
      drop = new PTCL_TDropBlood()
      drop.maxBlood = monster.hp_max_really
      drop.maxShield = monster.shield_max
      drop.monsterType = monster.csvMonsterData.type
      drops.putObj(monster.gid, drop)
    }
    drop.dropBlood += blood
    drop.dropShield += shield
  }
}
