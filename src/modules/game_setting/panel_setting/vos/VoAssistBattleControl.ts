import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'

/** The client datum in which the player has set the battle's assistance, and its values. */
export const Assistance = { automatic: 0, off: 1, on: 2 } as const
/** From these trophies on, it no longer follows them. */
const FOLLOWED_BELOW = 2000
/** A newcomer without trophies needs help most. */
const NONE_SEEN = -1

/** The battle's assistant. It switches itself on for beginners, until the player has made a choice. */
export class VoAssistBattleControl {
  static readonly getInstance = single(() => new VoAssistBattleControl())

  private readonly role = perRole(() => ({ isOpen: false, score: NONE_SEEN, isFollowing: true }))

  /** A choice holds in later runs too, whatever the trophies. */
  get assitBattleOpenState(): boolean {
    const choice = game.clientData(ClientSlot.battleAssistance)
    return choice === Assistance.automatic ? this.role.isOpen : choice !== Assistance.off
  }

  choose(isOn: boolean): void {
    game.setClientData(ClientSlot.battleAssistance, isOn ? Assistance.on : Assistance.off)
    this.report(isOn)
  }

  /** At every change of the role. */
  followScore(): void {
    const { role } = this
    if (!role.isFollowing || game.score() === role.score) return
    role.score = game.score()
    if (role.score >= FOLLOWED_BELOW) role.isFollowing = false
    else this.tryOpenAssistBattle()
  }

  tryOpenAssistBattle(): void {
    if (this.checkGuideOpenAssistBattle()) this.tryOpenAssistBattleInGuideMode()
    if (game.battle()?.isGuideMod || !this.hasEnoughCup()) return
    const choice = game.clientData(ClientSlot.battleAssistance)
    const isWanted = this.checkAssistBattleIsOpen()
    if (choice === Assistance.off) this.role.isOpen = false
    else if (isWanted && !this.role.isOpen) this.report(true)
    else if (!isWanted && this.role.isOpen && choice === Assistance.automatic) {
      this.report(false)
      hint('setting_assist_over')
    }
  }

  tryOpenAssistBattleInGuideMode(): void {
    if (game.battle()?.isGuideMod && !this.role.isOpen) this.report(true)
  }

  checkGuideOpenAssistBattle(): boolean {
    return !!game.battle()?.isGuideMod && game.guide.levelGuide() >= setting('guide_open_assit_battle_level')
  }

  checkAssistBattleIsOpen(): boolean {
    return this.hasEnoughCup() && game.score() < setting('setting_assit_battle_open_max')
  }

  hasEnoughCup(): boolean {
    return game.score() >= setting('setting_assit_battle_open_min')
  }

  private report(isOpen: boolean): void {
    this.role.isOpen = isOpen
    game.setClientData(ClientSlot.assistanceReported, Number(isOpen))
  }
}
