import { EventType } from '@/modules/activitys/EventType'
import { PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import { openMatchOf } from '../../server/matches/Match'
import { endRobotMatch } from '../../server/matches/robotBattles'
import { Duelist } from './Duelist'
import type { Player } from './Player'
import { tap } from './steps'

export const Mode = {
  arena: 1,
  coop: 24,
  copy: 41,
  limit: 51,
  streak: 61,
  bounty: EventType.bounty,
  hunt: EventType.hunt,
  duel: EventType.duelMatch,
  gods: EventType.godVsDemon,
} as const

/** So many waves most players hold before they lose. */
const WAVES_HELD = 3

/** Between home's bars, clear of the chat. */
const IN_REACH = [230, 860]

/** Plays the modes of the fourth tab with the finger. */
export class ModePlayer extends Duelist {
  constructor(private readonly finger: Player) {
    super(finger)
  }

  /** Opens the hub, and scrolls until a mode's card can be tapped. One that is always there goes by its title. */
  async findCard(mode: number | string): Promise<string> {
    const game = this.finger
    const card = typeof mode === 'number' ? `mode_${mode}` : mode
    await game.until('the hub', async () => {
      if (!(await game.sees('ViewPlayAssemble'))) await tap(game, 'btn_activity')
      return game.sees('list_activity')
    })
    const [middle] = await game.placeOf('root')
    for (const [from, to] of [
      [700, 400],
      [400, 700],
    ])
      for (let turn = 0; turn < 8; turn++) {
        const [, y] = (await game.sees(card)) ? await game.placeOf(card) : [0, 0]
        if (y > IN_REACH[0] && y < IN_REACH[1]) return card
        await game.hold([middle, from])
        await game.moveTo([middle, to])
        await game.wait(300)
        await game.letGo([middle, to])
        // The list has to come to rest before it takes a tap.
        await game.wait(900)
      }
    return card
  }

  async enter(mode: number | string): Promise<void> {
    await tap(this.finger, await this.findCard(mode))
  }

  /** Takes the first so many heroes in the picker, and confirms. */
  async pick(count: number): Promise<void> {
    const game = this.finger
    await game.see('ViewCommonChooseHeroNew')
    await tap(
      game,
      ...Array.from({ length: count }, (_, at) => `ViewCommonChooseHeroNew > list_hero > loader_hero#${at}`),
      'ViewCommonChooseHeroNew > btn_confirm',
    )
    if (await game.sees('ViewAlert')) await this.confirm('ViewAlert')
  }

  /** Taps its way into a battle, until the summon button is there. */
  async startBy(...buttons: string[]): Promise<void> {
    await tap(this.finger, ...buttons)
    await this.finger.see('random_dice_me')
    await this.finger.seeNo('ViewGameSubloading')
  }

  /** The same where the game may first ask whether rune slots are to stay empty. */
  async startWithRunesAsTheyAre(): Promise<void> {
    await tap(this.finger, 'btn_play')
    if (await this.finger.sees('ViewAlert')) await this.confirm('ViewAlert')
    await this.startBy()
  }

  /** One of the residents' guilds, which admit at once. */
  async joinGuild(): Promise<void> {
    await tap(this.finger, 'btn_union', 'Lionheart', 'btn_apply')
    await this.confirm('ViewJoinUnionSuccessful', 'btn_i_kown')
  }

  /** The server settles the battle against a robot at once. */
  decide(isWon: boolean): void {
    const { role } = this.finger.onServer
    const match = openMatchOf(role)!
    match.wave = WAVES_HELD
    // Without a report a defeat would count as given up.
    endRobotMatch(role, match, isWon, new PTCL_T_Fight_BattleReport())
  }

  async surrender(): Promise<void> {
    await this.finger.tap('btn_giveup')
    await this.confirm('ViewAlert')
  }

  /** From an end screen back to the mode's page. */
  async goBack(endScreen: string, page: string): Promise<void> {
    await this.finger.see(`${endScreen} > btn_ensure`)
    await this.finger.wait(1000)
    await this.finger.tap(`${endScreen} > btn_ensure`)
    await this.finger.see(page)
    await this.finger.reachHome()
    await this.finger.wait(600)
  }
}
