import type { BattleSetup } from '@/modules/battle/base/BattleSetup'
import type * as BattleScript from '@/modules/battle/battleScript'
import type { Player as OnServer } from '../../server/player'
import type { RunningServer } from '../../server/server'
import { type Zone, zones } from '../../server/zones'
import type { Look } from './lookAt'

const GLANCE_MS = 100
/** Panels open and close within this. */
const SETTLES_MS = 600

/** What opens by itself at home: after a new grade, a new season, many defeats or the login of a later day. */
const GREETINGS = [
  'ViewRegression',
  'ViewStatueChange',
  'ViewSeasonInfo',
  'ViewMonthSignIn',
  'ViewHowToWin',
  'ViewUserNewFirstCharge',
  'ViewSeckillGiftGroup',
  'ViewGuardQuestion',
]

/** A thing by its name, or a point of the stage. */
type Place = string | readonly [x: number, y: number]

const GIFTS = 'ViewGiftButton'
/** So far from the middle of the gift panel an entrance can surely be tapped. */
const GIFTS_REACH = 340
/** Longer than a button: where all rows have room, nothing scrolls, and a shorter way would tap one. */
const LEAST_SCROLL = 150

/** What a person does with the game. The same steps play it in Node and in a real page. */
export abstract class Player {
  /** Files that cannot be had, as long as they stand here: "resource/gui/basic_component.fui". */
  readonly lost: Set<string>

  /** Game time after which the player gives up waiting. */
  protected readonly patienceMs: number = 15_000

  /** All who play on this server, this one too. */
  company: Player[] = [this]

  private account: OnServer['account']

  constructor(
    readonly server: RunningServer,
    lost: readonly string[] = [],
  ) {
    this.lost = new Set(lost)
  }

  /** The player as the server knows them, once they have chosen their role: `game.onServer.role`. */
  get onServer(): OnServer {
    const player = this.entered()
    if (!player) throw new Error('Nobody has chosen a role.')
    return player
  }

  /** Lets time pass; frames run as on a device. */
  abstract wait(ms: number): Promise<void>
  abstract stop(): Promise<void>
  /** Goes into a battle from wherever the player is, without a match, and waits until its field shows. */
  abstract enterBattle(setup: BattleSetup): Promise<void>
  /** Runs a function on the battle's script. A page gets it as text, so it uses only what it is given. */
  abstract inBattle<Given, Answer>(
    use: (battle: typeof BattleScript, given: Given) => Answer,
    given?: Given,
  ): Promise<Answer>
  protected abstract look<K extends keyof Look>(
    question: K,
    ...about: Parameters<Look[K]>
  ): Promise<ReturnType<Look[K]>>
  protected abstract press(x: number, y: number): Promise<void>
  /** The game takes the next tap for a new one, however soon it comes. */
  protected abstract takeTime(): Promise<void>
  /** The finger comes down, moves or is lifted at a point of the stage. */
  protected abstract touch(how: 'down' | 'move' | 'up', x: number, y: number): Promise<void>
  /** Puts a text in place of the one in the field that the player is writing in. */
  protected abstract type(text: string): Promise<void>

  /**
   * Waits for a thing and taps its middle. Whatever covers it gets the tap instead, as for a player. Who taps a thing by its
   * name has seen it; a point may get the second half of a double tap.
   */
  async tap(name: Place): Promise<void> {
    if (typeof name === 'string' && name.startsWith('entrance_')) await this.findEntrance(name)
    const place = await this.placeOf(name)
    if (typeof name === 'string') {
      await this.leaveGifts(name)
      await this.takeTime()
    }
    await this.press(...place)
  }

  /** The gift panel is still there when an entrance's panel closes. It is left for what lies below. */
  private async leaveGifts(thing: string): Promise<void> {
    const cross = `${GIFTS} > btn_close`
    if (thing.startsWith(GIFTS) || !(await this.look('isOnTop', GIFTS))) return
    // Under a bubble it has no cross.
    if (!(await this.sees(cross)) || (await this.sees(`${GIFTS} > ${thing}`))) return
    await this.wait(SETTLES_MS)
    await this.press(...(await this.placeOf(cross)))
    await this.seeNo(GIFTS)
  }

  /** Taps one after another, each time giving the game a moment. */
  async taps(...names: string[]): Promise<void> {
    for (const name of names) {
      if (!name.startsWith('entrance_')) await this.placeOf(name)
      await this.wait(SETTLES_MS)
      await this.tap(name)
    }
    await this.wait(SETTLES_MS)
  }

  /** Taps a thing that may be gone before the finger comes, such as a dialog that is closing. Tells whether it was there. */
  async tapIfThere(name: string): Promise<boolean> {
    const place = await this.glimpse(name)
    if (!place) return false
    await this.leaveGifts(name)
    await this.takeTime()
    await this.press(...place)
    return true
  }

  /** Waits for an entrance of home. If the page has no room for it, the gift panel is opened, and stays so. */
  async findEntrance(name: string): Promise<void> {
    await this.until(name, async () => {
      if (await this.sees(name)) return true
      if (await this.sees(GIFTS)) return false
      await this.wait(300)
      if (!(await this.sees(name))) await this.openGifts()
    })
    await this.scrollGiftsTo(name)
  }

  /** The last entrances of a long gift panel lie below its edge. */
  private async scrollGiftsTo(name: string): Promise<void> {
    const list = `${GIFTS} > list_btn`
    const middle = (await this.glimpse(list))?.[1]
    if (middle === undefined) return
    const below = (await this.placeOf(name))[1] - middle
    if (below <= GIFTS_REACH) return
    await this.scroll(list, Math.max(below - GIFTS_REACH, LEAST_SCROLL))
    // Pulled too far, it springs back.
    await this.wait(SETTLES_MS)
  }

  /** Whether home has an entrance right now, on the page or in the gift panel: "entrance_train > img_point". */
  async hasEntrance(name: string): Promise<boolean> {
    if (await this.sees(name)) return true
    if (!(await this.openGifts())) return false
    const isThere = await this.sees(name)
    await this.tap(`${GIFTS} > btn_close`)
    await this.seeNo(GIFTS)
    return isThere
  }

  private async openGifts(): Promise<boolean> {
    if (!(await this.tapIfThere('entrance_gifts'))) return false
    await this.see(GIFTS)
    await this.wait(500)
    return true
  }

  /** Takes a thing to another one, or to a point of the stage, and lets it go. */
  async drag(from: Place, to: Place): Promise<void> {
    await this.hold(from)
    await this.letGo(to)
  }

  /** Moves what is in a list up by so much. The finger rests before it is lifted, else the list would glide on. */
  async scroll(list: string, by: number): Promise<void> {
    const [x, y] = await this.placeOf(list)
    const end = [x, y - by / 2] as const
    await this.hold([x, y + by / 2])
    await this.moveTo(end)
    await this.wait(300)
    await this.letGo(end)
  }

  /** Puts the finger down and keeps it there. */
  async hold(on: Place): Promise<void> {
    await this.touch('down', ...(await this.placeOf(on)))
  }

  async moveTo(to: Place): Promise<void> {
    await this.touch('move', ...(await this.placeOf(to)))
  }

  async letGo(over: Place): Promise<void> {
    const place = await this.placeOf(over)
    await this.touch('move', ...place)
    await this.touch('up', ...place)
  }

  /** Waits for a thing, and gives its middle. */
  async placeOf(thing: Place): Promise<readonly [x: number, y: number]> {
    return typeof thing === 'string' ? this.await(thing, () => this.look('place', thing)) : thing
  }

  /** Waits for a thing, and for a text on it if one is given. Gives what is written on it. */
  see(name: string, text?: string): Promise<string> {
    return this.await(text === undefined ? name : `${name} with "${text}"`, async () => {
      const written = await this.look('text', name)
      return text === undefined || written?.includes(text) ? written : undefined
    })
  }

  /** What is written on a thing, if it is there right now. */
  reads(name: string): Promise<string | undefined> {
    return this.look('text', name)
  }

  /** The middle of a thing, if it is there right now. */
  glimpse(name: string): Promise<readonly [x: number, y: number] | undefined> {
    return this.look('place', name)
  }

  /** Whether a thing is there right now. */
  async sees(name: string): Promise<boolean> {
    return !!(await this.look('place', name))
  }

  /** Waits until a thing is gone. */
  async seeNo(name: string): Promise<void> {
    await this.until(`end of ${name}`, async () => !(await this.sees(name)))
  }

  /** Lets time pass until something holds. */
  async until(what: string, holds: () => unknown): Promise<void> {
    await this.await(what, async () => ((await holds()) ? true : undefined))
  }

  /** Taps a field and writes in it. */
  async write(name: string, text: string): Promise<void> {
    await this.tap(name)
    await this.type(text)
  }

  /**
   * Goes from the title screen into the chosen zone as a new player, under the suggested name or this one. It ends
   * when the role is chosen, on the way home.
   */
  async logIn(name?: string): Promise<void> {
    await this.tap('btn_begin')
    if (name) await this.write('txt_name', name)
    await this.tap('btn_create')
    await this.until('chosen role', () => this.entered())
  }

  /** Chooses the zone of veterans on the title screen, and goes in. */
  async logInAsVeteran(name?: string): Promise<void> {
    await this.chooseZone(zones.find(({ hasVeterans }) => hasVeterans)!)
    await this.logIn(name)
  }

  async chooseZone({ name: [chinese, english] }: Zone): Promise<void> {
    await this.tap('btn_select')
    await this.see('list_all')
    await this.wait(500)
    const isEnglish = await this.sees('All')
    await this.tap(isEnglish ? 'All' : '全部')
    await this.tap(isEnglish ? english : chinese)
    await this.wait(500)
  }

  /** Waits until no loading screen is left. A page that was just opened has none yet, nor a role. */
  async reachHome(): Promise<void> {
    await this.until('chosen role', () => this.entered())
    await this.seeNo('opening')
    await this.seeNo('ViewGameSubloading')
  }

  /** Closes what greets a player at home. Tells whether anything did. */
  async closeGreetings(): Promise<boolean> {
    for (let closed = 0; ; closed++) {
      // Each comes a moment after the one before it.
      await this.wait(600)
      const seen = await Promise.all(GREETINGS.map(view => this.sees(view)))
      const view = GREETINGS[seen.indexOf(true)]
      if (!view) return closed > 0
      await this.until(`end of ${view}`, async () => {
        if (!(await this.sees(view))) return true
        // The first tap may only close a tip that stands over it.
        await this.tapIfThere(`${view} > btn_close`)
        await this.wait(300)
        return false
      })
    }
  }

  /** The visible tree as indented text. */
  screen(): Promise<string> {
    return this.look('screen')
  }

  private entered(): OnServer | undefined {
    const isOf = (one: Player, { account }: OnServer) => one.account?.name === account?.name
    const chosen = [...this.server.game.players.values()].filter(player => player.chosen)
    // Somebody whose page was just loaded anew isn't known yet, so whoever is known keeps to their account.
    const own =
      chosen.findLast(player => isOf(this, player)) ??
      chosen.findLast(player => !this.company.some(one => one !== this && isOf(one, player)))
    this.account = own?.account ?? this.account
    return own
  }

  private async await<T>(what: string, ask: () => Promise<T | undefined>): Promise<T> {
    for (let waited = 0; waited <= this.patienceMs; waited += GLANCE_MS) {
      const answer = await ask()
      if (answer !== undefined) return answer
      await this.wait(GLANCE_MS)
    }
    throw new Error(`There is no ${what}. On the screen:\n${await this.screen()}`)
  }
}
