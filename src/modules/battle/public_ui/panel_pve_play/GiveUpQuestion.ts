import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { ask } from '@/modules/alert/ask'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { hint } from '@/modules/hint/hint'
import { isOnline } from '../../base/actions/acting'
import { Camp } from '../../base/kinds'
import { PlayerActions } from '../../base/record/PlayerActions'
import { StatePVEPlayBoss } from '../../base/state/StatePVEPlayBoss'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { priceOfGivingUp } from './priceOfGivingUp'

/** What the button for giving up asks. It goes away if the battle is decided meanwhile. */
export class GiveUpQuestion {
  private isOpen = false

  ask(): void {
    const text = questionNow()
    this.isOpen = true
    ask(
      text,
      'giveUp',
      // A partner may have left or come back meanwhile, and giving up has another price.
      () => (text === questionNow() ? this.confirm() : this.ask()),
      {
        refused: () => {
          this.isOpen = false
        },
      },
    )
  }

  confirm(): void {
    const { isOpen, isBroken } = MessageManager.getInstance().getSocketByType(SocketType.fight)
    this.isOpen = false
    // Without a line, the message would wait and leave later, when the player has long changed their mind.
    if (isOnline() && (!isOpen || isBroken)) hint('pve_battle_no_line')
    else if (StatePVEPlayBoss.bossEnterIng) hint('pve_battle_boss_enters')
    else PlayerActions.getInstance().act({ type: 'giveUp', camp: Camp.own })
  }

  withdraw(): void {
    if (this.isOpen) AlertControl.getInstance().hideUI()
    this.isOpen = false
  }
}

function questionNow(): string {
  const battle = VOPveControl.getInstance()
  const isShared = isOnline() && battle.isCooperationMod()
  // Whoever was left by their partner may stop without loss.
  const isLeft = isShared && battle.m_playerInfoOther.isTrusteeship
  const question = isShared && !isLeft ? 'pve_battle_giveUp_partner' : 'pve_battle_giveUp'
  return [...(isLeft ? [] : priceOf(battle)), question].map(key => word(key)).join('<br>')
}

function priceOf(battle: VOPveControl): WordKey[] {
  return [
    ...(VOGameMatchControl.getInstance().isMoreBattleArray() ? ['pve_battle_giveUp_rounds' as const] : []),
    ...priceOfGivingUp(battle.typeMod),
  ]
}
