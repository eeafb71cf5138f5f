import { PTCL_TDropBlood } from '@/modules/protocol/fight'
import { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'
import { Camp, NetMod } from '../kinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { PveControl } from '../PveControl'
import { extras } from '../seams/extras'
import { hud } from '../seams/hud'
import { outside } from '../seams/outside'
import { parts } from '../seams/parts'
import { show } from '../seams/show'
import { transport } from '../seams/transport'
import { VOPveControl } from '../vos/VOPveControl'
import { roleIdOf } from './acting'

/** The loss of lives. Online the server counts them; against a robot this client does, and ends the battle. */
export class Lives {
  private isDecided = false
  /** By the camps that have fallen in this tick: what was left of the monsters that felled them. */
  private readonly fallen = new Map<number, number>()

  /** One blow against these camps. */
  lose(camps: readonly number[], damage: number, monsterGid: number): void {
    const battle = VOPveControl.getInstance()
    if (monsterGid) battle.wasReached = true
    if (extras.areLivesKept()) show.hint('hint_text_24')
    else if (battle.netMod === NetMod.online) tellServer(camps, damage, monsterGid)
    else if (battle.netMod === NetMod.robot && outside.isLoggedIn()) {
      for (const camp of camps) setLives(camp, battle.getPlayerInfoByCamp(camp).hp - damage)
      const monster = PveMonsterControl.getInstance().getMonsterByGid(monsterGid)?.voRole
      const left = monster ? monster.hp + Math.max(monster.shield, 0) : 0
      for (const camp of camps.filter(hasFallen)) this.fallen.set(camp, (this.fallen.get(camp) ?? 0) + left)
      // Both bosses set out together, so the rival's may arrive in this very tick.
      if (!monster) this.settle()
    }
  }

  /** When all monsters have walked. */
  settle(): void {
    if (!this.fallen.size) return
    this.decide(this.hasOwnCampWon())
    this.fallen.clear()
  }

  /** Of two rivals that fall together the one with more lives wins, then the one that left less of its monsters. */
  private hasOwnCampWon(): boolean {
    const battle = VOPveControl.getInstance()
    const own = this.fallen.get(Camp.own)
    const other = this.fallen.get(Camp.other)
    if (own === undefined) return true
    if (other === undefined || battle.isCooperationMod()) return false
    return (battle.m_playerInfoMe.hp - battle.m_playerInfoOther.hp || other - own) > 0
  }

  reset(): void {
    this.isDecided = false
    this.fallen.clear()
  }

  /** The result is told once. */
  decide(isWon: boolean): void {
    if (this.isDecided) return
    this.isDecided = true
    PveControl.getInstance().pauseGame()
    parts.drag?.destroy?.()
    hud.stopGameTimer()
    transport.reportResult(isWon)
  }
}

export function setLives(camp: number, lives: number): void {
  const battle = VOPveControl.getInstance()
  battle.setPlayerBlood(lives, camp)
  // Nobody was hurt.
  if (battle.isCooperationMod() && !battle.wasReached) return
  hud.updateHp(camp)
  if (camp === Camp.own) hud.updatePveDamageAnimation()
}

/** Partners fall with the first monster that gets through, unless they hunt. */
function hasFallen(camp: number): boolean {
  const battle = VOPveControl.getInstance()
  if (battle.isCooperationMod()) return !battle.isHuntingRace() || battle.getPlayerInfoByCamp(camp).hp <= 0
  return (battle.isBattleMod() || battle.isGuideMod()) && battle.getPlayerInfoByCamp(camp).hp <= 0
}

function tellServer(camps: readonly number[], damage: number, monsterGid: number): void {
  const drops = new HashMap<Int64, PTCL_TDropBlood>()
  for (const camp of camps) {
    const drop = new PTCL_TDropBlood()
    drop.dropBlood = damage
    drop.maxBlood = VOPveControl.getInstance().getPlayerInfoByCamp(camp).hpMax
    drops.putObj(roleIdOf(camp), drop)
  }
  transport.requestBattle_player_blood(drops, monsterGid)
}
