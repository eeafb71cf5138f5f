import type { Given } from '@/common/net/Message'
import { TICK_MS } from '@/modules/battle/base/rules'
import { match, type PTCL_S_Match_Result } from '@/modules/protocol/match'
import { openMatchOf } from '../../server/matches/Match'
import type { Player } from './Player'

const SQUARES = 15
/** From so many pieces on, levels are bought and twins merged. */
const CROWDED = 9
const THINKING_MS = 2000

export type Board = Awaited<ReturnType<Duelist['glance']>>
type Piece = Board['pieces'][number]

export function lowestTwins(pieces: readonly Piece[]): [Piece, Piece] | undefined {
  for (const piece of pieces.toSorted((a, b) => a.level - b.level)) {
    const twin = pieces.find(
      other => other !== piece && other.hero === piece.hero && other.level === piece.level,
    )
    if (twin) return [piece, twin]
  }
  return undefined
}

/** Plays ladder battles with the finger, as a sensible beginner would. Only the waiting is skipped. */
export class Duelist {
  constructor(private readonly game: Player) {}

  /** From home to the ways to find an opponent. */
  async openVersus(): Promise<void> {
    const { game } = this
    await game.tap('pvpModerl')
    await game.until('ViewSelectMatch', async () => {
      if (await game.sees('ViewSelectMatch')) return true
      // A greeting that took long to load has taken the tap.
      if (await game.closeGreetings()) await game.tap('pvpModerl')
      return false
    })
    // It takes no taps while it springs up.
    await game.wait(500)
  }

  /** From home to the matching screen. */
  async search(): Promise<void> {
    await this.openVersus()
    await this.confirm('ViewSelectMatch', 'btn_quick')
  }

  /** From home until the summon button can be tapped. */
  async findBattle(): Promise<void> {
    await this.search()
    await this.game.until('a match', () => openMatchOf(this.game.onServer.role))
    await this.game.see('random_dice_me')
    await this.game.seeNo('ViewGameSubloading')
    // A test may win at once.
    this.letServerWait(60_000)
  }

  /** The heroes of the next robot that the server sends will do no harm. */
  disarmNextRobot(): void {
    const { onServer } = this.game
    const { send } = onServer
    onServer.send = (message, content) => {
      if (message.id === match.Match_Result.id) {
        const robot = (content as Given<PTCL_S_Match_Result>).matchRoles!.values.find(role => role.bRobot)!
        for (const { heros } of [robot, ...robot.battleArray!.values])
          for (const { attr } of heros!.values) Object.assign(attr![0]!, { value: 1 })
        onServer.send = send
      }
      send.call(onServer, message, content)
    }
  }

  /** The own side as the player sees it. */
  glance() {
    return this.game.inBattle(({ BattleLoop, PveTowerControl, PveTweenControl, VOPveControl }) => {
      const { hp, sp, random_sp_real, m_heroList } = VOPveControl.getInstance().m_playerInfoMe
      return {
        isOver: PveTweenControl.getInstance().isStop,
        ticks: BattleLoop.getInstance().ticks,
        lives: hp,
        energy: sp,
        summonCost: random_sp_real,
        heroes: m_heroList.map(({ heroID, level, sp_cost }) => ({ id: heroID, level, cost: sp_cost })),
        pieces: PveTowerControl.getInstance()
          .getTowerArrayByCamp(1)
          .map(({ voRole: { mixData, m_voTowerPosition } }) => ({
            name: `ItemTower_${m_voTowerPosition.index}`,
            hero: mixData.heroId,
            level: mixData.level,
          })),
      }
    })
  }

  /** So much of the battle's time passes at once, unless it ends before. */
  skip(ms: number): Promise<void> {
    this.letServerWait(ms)
    return this.game.inBattle(({ BattleLoop, PveTweenControl }, ticks) => {
      for (let i = 0; i < ticks && !PveTweenControl.getInstance().isStop; i++) BattleLoop.getInstance().tick()
    }, ms / TICK_MS)
  }

  /** Until the battle is so old. False if it has ended. */
  async play(untilMs = Number.POSITIVE_INFINITY): Promise<boolean> {
    for (;;) {
      const board = await this.glance()
      if (board.isOver || board.ticks * TICK_MS >= untilMs) return !board.isOver
      // Even a move that came to nothing takes time.
      await this.skip((await this.move(board)) ? 10 * TICK_MS : THINKING_MS)
    }
  }

  async giveUp(): Promise<void> {
    await this.game.tap('btn_giveup')
    await this.confirm('ViewAlert')
    await this.game.see('ViewPvpEnd')
  }

  /** Through the pages of the end screen, and past a new level. */
  async goHome(): Promise<void> {
    const { game } = this
    await game.until('home', async () => {
      // The second one stands beside the offer to share.
      for (const button of ['ViewPvpEnd > btn_ensure', 'ViewPvpEnd > btn_ensure1'])
        if (await game.tapIfThere(button)) await game.wait(600)
      return game.sees('pvpModerl')
    })
    await game.reachHome()
    await game.closeGreetings()
  }

  /** Taps what opens a dialog, and waits until that has sprung up. */
  async open(button: string, dialog: string): Promise<void> {
    await this.game.tap(button)
    await this.game.see(dialog)
    await this.game.wait(500)
  }

  /** A dialog takes no tap while it springs up. */
  async confirm(dialog: string, button = 'btn_ensure'): Promise<void> {
    const { game } = this
    const place = `${dialog} > ${button}`
    await game.see(place)
    await game.until(`end of ${dialog}`, async () => {
      await game.wait(400)
      if (!(await game.sees(place))) return true
      await game.tapIfThere(place)
      return false
    })
  }

  /** No battle is believed to be older than by the server's clock, which stands still while a test skips. */
  private letServerWait(ms: number): void {
    const running = openMatchOf(this.game.onServer.role)
    if (running?.begun) running.begun -= ms / 1000
  }

  private async move({ pieces, heroes, energy, summonCost }: Board): Promise<boolean> {
    const isCrowded = pieces.length >= CROWDED
    const twins = lowestTwins(pieces)
    const cheap = heroes
      .filter(({ id }) => pieces.some(({ hero }) => hero === id))
      .find(({ cost }) => cost > 0 && cost <= energy && cost <= 1.5 * summonCost)
    if (twins && (pieces.length === SQUARES || (isCrowded && twins[0].level === 1 && energy >= summonCost)))
      await this.game.drag(twins[0].name, twins[1].name)
    else if (cheap && isCrowded) await this.game.tap(`deck_${cheap.id}`)
    else if (energy >= summonCost && pieces.length < SQUARES) await this.game.tap('random_dice_me')
    else return false
    return true
  }
}
