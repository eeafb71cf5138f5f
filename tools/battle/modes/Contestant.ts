/*
 * Lets one role fight single battles in a mode and measures what each brings. The constructor sets
 * up a role with heroes and trophies in a temporary folder, waitForMode looks for a day on which
 * the mode is open, and fight can then be called for seed after seed. Before each try getReady
 * puts back what the server keeps of the role, the clock and the dice. leave comes last and
 * deletes the folder. The dice and the controls are shared by the whole process, so contestants
 * must not fight at the same time.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { item } from '../../../content/rows'
import { Accounts } from '../../../server/accounts'
import { setAttribute } from '../../../server/attributes'
import { countOf, give } from '../../../server/bag'
import { catchUp } from '../../../server/days'
import { dice } from '../../../server/dice'
import { drawDeck, ownableHeroes } from '../../../server/fighters'
import { heroesOf } from '../../../server/heroes'
import { lineUps } from '../../../server/lineUps'
import type { Match, Wish } from '../../../server/matches/Match'
import { takeReport } from '../../../server/matches/robotBattles'
import { settle } from '../../../server/matches/settle'
import { refusalOf, resultOf, startMatch } from '../../../server/matches/start'
import { tallyOf } from '../../../server/matches/tallies'
import { usualLevel } from '../../../server/modes/ladder'
import type { Role } from '../../../server/roles'
import { runTimers } from '../../../server/time'
import { int64Of } from '../../../server/wire'
import { TestTime } from '../../../src/engine/node/TestTime'
import type { BattleSetup } from '../../../src/modules/battle/base/BattleSetup'
import { Camp, NetMod } from '../../../src/modules/battle/base/kinds'
import { PlayerActions } from '../../../src/modules/battle/base/record/PlayerActions'
import { TICK_MS } from '../../../src/modules/battle/base/rules'
import { EquipOffer } from '../../../src/modules/battle/battle_pve/equip/EquipOffer'
import { battleSetupOf } from '../../../src/modules/gameMatch/battleSetupOf'
import { VOGameMatchControl } from '../../../src/modules/gameMatch/vos/VOGameMatchControl'
import { HeroQuality, ItemId } from '../../../src/modules/item_datas/itemKinds'
import { MeControl } from '../../../src/modules/me_data/MeControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '../../../src/modules/protocol/data/enum/role'
import { match as messages, type PTCL_S_Match_Result } from '../../../src/modules/protocol/match'
import { Stranger } from '../../../tests/play/Stranger'
import { play } from '../play'
import type { ModeTried } from './modes'

/** From so many trophies on players have all kinds of gear, as the veterans of the third zone do. */
const WELL_EQUIPPED = 1000
const VETERANS = 3
/** The calendar brings the timed modes in turn. */
const FIRST_DAY = new Date(2026, 11, 26, 12).getTime()
const DAY_MS = 86_400_000
const LONGEST_WAIT_MS = 70 * DAY_MS
/**
 * Skills are tried at ticks 0, 300, 600 and so on.
 */
const TICKS_BETWEEN_CASTS = 300

/**
 * What one battle brought: gold is the change in the bag, and the seconds are those of the battle,
 * not of the computer.
 */
export interface Fought {
  readonly isWon: boolean
  readonly waves: number
  readonly seconds: number
  readonly gold: number
}

/** Goes into a mode through the real server, without a screen, and is paid by it. Each battle finds the role as it was. */
export class Contestant {
  private readonly home = mkdtempSync(join(tmpdir(), 'modes-'))
  private readonly accounts = new Accounts(join(this.home, 'accounts.json'))
  private readonly player: Stranger
  private readonly kept: Role['kept']
  private date = FIRST_DAY
  private time = new TestTime(FIRST_DAY)

  constructor(
    private readonly mode: ModeTried,
    trophies: number,
  ) {
    const game = { accounts: this.accounts, players: new Map(), hasTutorial: false }
    this.player = new Stranger(game, 'Player', trophies < WELL_EQUIPPED ? 1 : VETERANS)
    this.player.enter()
    const { role } = this
    for (const score of [Attr.ROLE_ATTR_SCORE, Attr.ROLE_ATTR_MAX_SCORE]) setAttribute(role, score, trophies)
    give(
      role,
      ownableHeroes().map(({ id }) => item(id)),
    )
    // This has to follow the giving, since it sets the level of the heroes the role has by then.
    for (const hero of heroesOf(role)) hero.level = usualLevel(trophies)
    MeControl.getInstance().voRole.roleId = int64Of(role.id)
    // Copied last, so that it holds the finished preparation. getReady copies it again each time,
    // and no battle writes into it.
    this.kept = structuredClone(role.kept)
  }

  get role(): Role {
    return this.player.player.role
  }

  /** False if the mode never opens for so few trophies. */
  waitForMode(): boolean {
    // Each round prepares the role anew for the date it tries, then moves on by a day, for at most
    // 70 days. The date found stays in the field, and the battles that follow take place on it.
    while (refusalOf(this.role, this.getReady(1)) && this.date < FIRST_DAY + LONGEST_WAIT_MS)
      this.date += DAY_MS
    return !refusalOf(this.role, this.getReady(1))
  }

  /** Played by a robot; without one, nobody does anything. */
  fight(seed: number, aiid: number | undefined): Fought {
    const { role, mode } = this
    const wish = this.getReady(seed)
    // Wins and gold are noted after getReady, which has just put the role back and let the mode do
    // its joining. Noted earlier, they would count that as the battle's yield.
    const { winNum } = tallyOf(role, mode.fightType)
    const gold = countOf(role, ItemId.gold)
    const match = startMatch([{ role, wish }])
    // Server time moves a second at a time, and the timers that have come due run in between,
    // until the match is told to its players.
    while (!match.isTold) {
      this.time.skip(1000)
      runTimers()
    }
    // The same seed feeds the server's dice and the battle's chance, so a seed repeats the whole
    // fight.
    const { result, waves, ticks, report } = play({ ...this.setupOf(match, aiid), chanceSeed: seed }, playOn)
    // The server's clock must move on by the length of the battle before it hears of the end, as
    // no real time has passed for it.
    this.time.skip(ticks * TICK_MS)
    // The kind of match asked here is the server's. setupOf calls the battle a robot one in each
    // case, but that changes just how it is played.
    if (match.netMod === NetMod.robot) takeReport(role, report!)
    else settle(match, [role], () => result === 'won', report)
    // A win is what the tally counts: from 3 to 4 is one, still 3 is none.
    return {
      isWon: tallyOf(role, mode.fightType).winNum > winNum,
      waves,
      seconds: (ticks * TICK_MS) / 1000,
      gold: countOf(role, ItemId.gold) - gold,
    }
  }

  async leave(): Promise<void> {
    // The accounts file lies in the folder, so it is closed before the folder goes.
    await this.accounts.close()
    rmSync(this.home, { recursive: true })
  }

  /** As on the first day, but for what has been won and lost, by which rivals are chosen. */
  private getReady(seed: number): Wish {
    const { role, mode } = this
    // For brave trials, the tallies and the trials' progress stay, and the rest comes from the
    // copy. A name with nothing kept is left out, or it would put undefined over the copy's value.
    const lasting = ['tallies', mode.keeps ?? ''].filter(name => role.kept[name])
    const held = Object.fromEntries(lasting.map(name => [name, role.kept[name]]))
    role.kept = { ...structuredClone(this.kept), ...held }
    this.time = new TestTime(this.date)
    catchUp(role)
    // Seeded before the deck is drawn, so that the same seed brings the same team.
    dice.seed(`${seed}`)
    const team = drawDeck(HeroQuality.legend, dice)
    lineUps(role).arrays[lineUps(role).chosen] = team
    mode.join?.(this.player, team)
    // The mode's own entries replace the defaults before them, such as banPick. Its params is a
    // function, so the numbers it returns must come after the spread. They are asked for after
    // joining and see what that has changed.
    return { banPick: 0, arrayGroup: 0, ...mode, params: mode.params?.(role) ?? [] }
  }

  /** As the player's client makes it. */
  private setupOf(match: Match, aiid: number | undefined): BattleSetup {
    // Sent through the wire format and back, so the battle is built from what a client would
    // receive.
    const { reply } = messages.Match_Result
    const told = reply.decode(reply.encode(resultOf(match, this.role))) as PTCL_S_Match_Result
    VOGameMatchControl.getInstance().updata(told)
    const setup = battleSetupOf(told)
    // The role's own side is expected first. It alone gets the robot's number, and the other
    // player stays as the server made it.
    const [own, other] = setup.players
    return { ...setup, netMod: NetMod.robot, players: [{ ...own, aiid }, other] }
  }
}

/** What robots leave to their player. */
function playOn(ticks: number): void {
  const camp = Camp.own
  // Of the equipment on offer the first is taken, at whatever tick this is called. The skills
  // below wait for their tick.
  const [equipId] = EquipOffer.getInstance().equipIds
  if (equipId) PlayerActions.getInstance().act({ type: 'chooseEquip', camp, equipId })
  if (ticks % TICKS_BETWEEN_CASTS) return
  for (const type of ['mythicSkill', 'mythicBoss'] as const) PlayerActions.getInstance().act({ type, camp })
}
