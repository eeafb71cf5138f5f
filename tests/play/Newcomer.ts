import { format } from 'node:util'
import { heroId } from '../../content/heroes'
import { stacksOf } from '../../server/bag'
import { Dice } from '../../server/dice'
import { lineUpOf } from '../../server/lineUps'
import { rackOf } from '../../server/messages/timeLockBoxes'
import type { Role } from '../../server/roles'
import { type OtherGame, openAnother, reload } from './anotherPlayer'
import { Pupil } from './Pupil'
import type { NodeGame } from './startGame'
import type { Target } from './targets'

const MOST_LAG_MS = 4000
const PATIENCE_MS = 40 * 60_000
/** Who has looked so often without seeing a finger tries to get out. */
const LOST_LOOKS = 20
/** Another zone would be another role. */
const LEADS_ASTRAY = /ViewGameServeChoose > btn_select/
const WAYS_OUT = /begin|close|back|ensure|btn_pvp|skip|cancel/

/** The lessons at home. Who has not won the battles before them doesn't come so far. */
const LESSONS: Readonly<Record<string, (role: Role) => boolean>> = {
  'opening a chest': role => !rackOf(role).slots[0]?.endTime,
  'levelling a hero': role => stacksOf(role).some(({ id, level }) => id === heroId('wizard') && level === 2),
  'changing the line-up': role => lineUpOf(role, 1).includes(heroId('king')),
}

/**
 * Follows the finger, but also taps twice, too early, late or elsewhere, on a slow line that breaks, and loads the page anew
 * now and then. Each has habits and luck of their own, by the seed.
 */
export class Newcomer {
  readonly lagMs: number
  readonly lastTaps: string[] = []

  private readonly luck: Dice
  /** How likely it is at each look. */
  private readonly habits: Record<'late' | 'elsewhere' | 'early' | 'twice' | 'cut' | 'reload', number>
  private looksInVain = 0
  private readonly faults: string[] = []

  private constructor(
    private readonly first: NodeGame,
    private game: OtherGame,
    private readonly pupil: Pupil,
    private readonly seed: string,
  ) {
    const luck = new Dice(`newcomer ${seed}`)
    this.luck = luck
    this.lagMs = game.lagMs = luck.between(0, MOST_LAG_MS)
    this.habits = {
      late: 0.2 * luck.next(),
      elsewhere: 0.5 * luck.next() ** 2,
      early: 0.4 * luck.next() ** 2,
      twice: luck.next(),
      cut: 0.06 * luck.next() ** 2,
      reload: 0.04 * luck.next() ** 2,
    }
  }

  /** On the server of `first`, which may have many. */
  static async arrive(first: NodeGame, seed: string): Promise<Newcomer> {
    const game = await openAnother(first)
    return new Newcomer(first, game, new Pupil(game), seed)
  }

  get minutes(): number {
    return this.pupil.spentMs / 60_000
  }

  /** Plays until the tutorial is over. Gives the lessons that were not taught, and all errors. */
  async learn(): Promise<string[]> {
    const { faults } = this
    const { error } = console
    console.error = (...values) => faults.push(format(...values))
    this.pupil.idle = () => this.lookAround()
    try {
      await this.watchSteps()
      await this.pupil.enrol(`pupil${this.seed}`)
      this.game.fileMs = this.lagMs / 2
      await this.pupil.follow(() => this.fumble(), PATIENCE_MS)
    } catch (fault) {
      faults.push((fault as Error).message)
    } finally {
      console.error = error
      this.game.close()
    }
    const { role } = this.pupil
    return [...Object.keys(LESSONS).filter(lesson => !role || !LESSONS[lesson](role)), ...faults]
  }

  /** Of the battles, too: a step whose target didn't come has taught nothing. */
  private async watchSteps(): Promise<void> {
    const { GuideControl } = await this.game.load<typeof import('@/modules/guide/GuideControl')>(
      '/src/modules/guide/GuideControl.ts',
    )
    const guide = GuideControl.getInstance()
    const { giveWay } = guide
    guide.giveWay = () => {
      const { guideid, subid } = guide.getCurrentVOGuide()!.guideTableData
      this.faults.push(`step ${subid} of guide ${guideid}`)
      giveWay.call(guide)
    }
  }

  /** There is a finger. */
  private async fumble(): Promise<boolean> {
    const { late, elsewhere, twice, cut, reload } = this.habits
    this.looksInVain = 0
    if (this.tends(late)) await this.pause(12_000)
    else if (this.tends(elsewhere)) await this.tapAnything()
    else if (this.tends(cut)) await this.breakLine()
    else if (this.tends(reload)) await this.loadAnew()
    else return this.tends(twice) && this.tapTwice()
    return true
  }

  private async lookAround(): Promise<void> {
    const { early, cut, reload } = this.habits
    if (this.tends(early)) await this.tapAnything()
    else if (this.tends(cut / 5)) await this.breakLine()
    else if (this.tends(reload / 5)) await this.loadAnew()
    else if (++this.looksInVain > LOST_LOOKS) await this.tapAnything(WAYS_OUT)
    await this.pupil.hurry()
  }

  /** False: the finger shows how to drag. */
  private async tapTwice(): Promise<boolean> {
    const at = await this.game.glimpse('bone_finger')
    if (!at) return false
    this.note(`twice at ${at.map(Math.round)}`)
    await this.game.tap(at)
    await this.game.wait(this.luck.between(50, 400))
    await this.game.tap(at)
    return true
  }

  private async tapAnything(like = /./): Promise<void> {
    const { stage } = await this.game.load<typeof import('@/engine/Stage')>('/src/engine/Stage.ts')
    const { targetsIn } = await this.game.load<typeof import('./targets')>('/tests/play/targets.ts')
    const isMeant = ({ path }: Target): boolean =>
      like.test(path.split(' > ').at(-1)!) && !LEADS_ASTRAY.test(path)
    const targets = targetsIn(stage, '').filter(isMeant)
    if (!targets.length) return
    const { path, at } = this.luck.anyOf(targets)
    this.note(path)
    await this.game.tap(at)
  }

  private async breakLine(): Promise<void> {
    this.note('the line breaks')
    this.game.cutLine()
    if (this.tends(0.7)) return
    this.game.isOffline = true
    await this.pause(20_000)
    this.game.isOffline = false
  }

  private async loadAnew(): Promise<void> {
    this.note('the page is loaded anew')
    // Else who is prone to it would never get through a battle.
    this.habits.reload *= 0.8
    this.pupil.game = this.game = await reload(this.first, this.game)
    Object.assign(this.game, { lagMs: this.lagMs, fileMs: this.lagMs / 2 })
    await this.watchSteps()
  }

  private async pause(mostMs: number): Promise<void> {
    const ms = this.luck.between(0, mostMs)
    await this.game.wait(ms)
    this.pupil.spentMs += ms
  }

  private tends(chance: number): boolean {
    return this.luck.next() < chance
  }

  private note(what: string): void {
    this.lastTaps.push(`${Math.round(this.pupil.spentMs / 1000)} s: ${what}`)
    this.lastTaps.splice(0, this.lastTaps.length - 20)
  }
}
