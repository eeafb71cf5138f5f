import { VersionInit } from '@/globals/VersionInit'
import { PTCL_TDropBlood } from '@/modules/protocol/fight'
import { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'
import { Camp, NetMod } from '../kinds'
import { PveControl } from '../PveControl'
import { hud } from '../seams/hud'
import { outside } from '../seams/outside'
import { show } from '../seams/show'
import { transport } from '../seams/transport'
import { VOPveControl } from '../vos/VOPveControl'
import { roleIdOf } from './acting'

/** The loss of lives. Online the server counts them; against a robot this client does, and ends the battle. */
export class Lives {
  private isDecided = false

  /** One blow against these camps. If it fells both, the own loss decides. */
  lose(camps: readonly number[], damage: number, monsterGid: number): void {
    const battle = VOPveControl.getInstance()
    if (!VersionInit.isVersionRelease && outside.isInvulnerable()) show.hint('hint_text_24')
    else if (battle.netMod === NetMod.online) for (const camp of camps) tellServer(camp, damage, monsterGid)
    else if (battle.netMod === NetMod.robot && outside.isLoggedIn()) {
      for (const camp of camps) setLives(camp, battle.getPlayerInfoByCamp(camp).hp - damage)
      const fallen = camps.filter(hasFallen)
      if (fallen.length) this.decide(!fallen.includes(Camp.own))
    }
  }

  reset(): void {
    this.isDecided = false
  }

  /** More monsters may arrive in the same tick; the result is told once. */
  decide(isWon: boolean): void {
    if (this.isDecided) return
    this.isDecided = true
    PveControl.getInstance().pauseGame()
    hud.stopGameTimer()
    transport.reportResult(isWon)
  }
}

export function setLives(camp: number, lives: number): void {
  VOPveControl.getInstance().setPlayerBlood(lives, camp)
  hud.updateHp(camp)
  if (camp === Camp.own) hud.updatePveDamageAnimation()
}

/** Partners fall with the first monster that gets through. */
function hasFallen(camp: number): boolean {
  const battle = VOPveControl.getInstance()
  if (battle.isCooperationMod()) return true
  return (battle.isBattleMod() || battle.isGuideMod()) && battle.getPlayerInfoByCamp(camp).hp <= 0
}

function tellServer(camp: number, damage: number, monsterGid: number): void {
  const drop = new PTCL_TDropBlood()
  drop.dropBlood = damage
  drop.maxBlood = VOPveControl.getInstance().getPlayerInfoByCamp(camp).hpMax
  const drops = new HashMap<Int64, PTCL_TDropBlood>()
  drops.putObj(roleIdOf(camp), drop)
  transport.requestBattle_player_blood(drops, monsterGid)
}
