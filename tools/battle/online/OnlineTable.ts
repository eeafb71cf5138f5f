import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { isDeepStrictEqual } from 'node:util'
import { Accounts } from '../../../server/accounts'
import { SILENCE } from '../../../server/answering'
import { coopToday } from '../../../server/cooperation'
import { Dice, dice } from '../../../server/dice'
import { fightToRestore } from '../../../server/matches/comeBack'
import type { Match } from '../../../server/matches/Match'
import { modes } from '../../../server/matches/Mode'
import { startMatch } from '../../../server/matches/start'
import { answerings } from '../../../server/messages'
import { type Game, Player } from '../../../server/player'
import { placeIn, type Role } from '../../../server/roles'
import { grantShares } from '../../../server/shares'
import { runTimers } from '../../../server/time'
import type { Codec, Message } from '../../../src/common/net/Message'
import { clock } from '../../../src/engine/clock'
import { TestTime } from '../../../src/engine/node/TestTime'
import type { BattleSetup } from '../../../src/modules/battle/base/BattleSetup'
import { FightType } from '../../../src/modules/battle/base/fightTypes'
import { MonsterType } from '../../../src/modules/battle/base/monster/monsterKinds'
import { TICK_MS } from '../../../src/modules/battle/base/rules'
import { fight } from '../../../src/modules/protocol/fight'
import { modulesApart } from '../../../tests/play/apart'
import { differences } from '../differences'
import { anyPlayers, MODES } from '../laws/anyBattle'
import { ladderBattle } from '../setups'
import type { BareClient } from './BareClient'

const MOST_LAG_MS = 300
/** Between two troubles, and between two comparisons, on average. */
const TROUBLE_EVERY_MS = 40_000
const COMPARE_EVERY_MS = 5000
const LONGEST_TROUBLE_MS = 9000
const LONGEST_FIGHT_MS = 3_600_000

/** The kinds of battle between two people whose rules differ. */
export const ONLINE_MODES = ['ladder', 'coop', 'hunt', 'duel', 'mythic', 'bounty', 'guildBoss'] as const

/** All that happens in a fight follows from it. */
interface FightPlan {
  readonly seed: number
  readonly mode: (typeof ONLINE_MODES)[number]
  /** Drawn if none are given. */
  readonly players?: BattleSetup['players']
}

function battleOf({ seed, mode, players: given }: FightPlan) {
  const dice = new Dice(seed)
  const players = given ?? anyPlayers(dice)
  return { ...MODES[mode](dice, players), players }
}

export interface OnlineOutcome {
  /** What must not be. */
  readonly faults: string[]
  readonly seconds: number
  readonly troubles: number
  readonly comparisons: number
  /** The side that won; 0 for partners who have fallen. */
  readonly winner: number
  readonly wave: number
}

/** One player: their client, their role on the server, and the line between them. */
export class Seated {
  lagMs = 0
  /** Nothing passes the line before; no tick runs before. */
  cutUntil = 0
  frozenUntil = 0
  balances: boolean[] = []
  plan: FightPlan = { seed: 0, mode: 'ladder' }

  private underWay: { due: number; arrive: () => void }[] = []
  private readonly logic: Player

  constructor(
    readonly client: BareClient,
    readonly role: Role,
    private readonly game: Game,
  ) {
    this.logic = new Player(game, role.id, '/logic')
    // It is never cut off: only the fight's line is.
    Object.defineProperty(this.logic, 'isConnected', { value: true })
    Object.assign(this.logic, { chosen: role, account: game.accounts.login(role.name, 'token') })
    this.logic.send = ({ id }, content) => {
      if (id === fight.Role_FightBalance.id) this.balances.push((content as { bWin: boolean }).bWin)
    }
    game.players.set(role.id, this.logic)
    game.accounts.world(role.zone).present.set(role, this.logic)
  }

  /** On a new page, whose old connection is lost with all that was on it. */
  connect(match: Match, plan: FightPlan, isReconnect = false): void {
    const { seed } = plan
    this.plan = plan
    const at = match.seats.findIndex(({ fighter }) => fighter.id === this.role.id)
    const battle = battleOf(plan)
    const [own, other] = [at, 1 - at].map(each => ({
      ...battle.players[each],
      roleID: match.seats[each].fighter.id,
      aiid: undefined,
    }))
    const line = new Player(this.game, `fight ${this.role.id}`, '/fight')
    const queue: Seated['underWay'] = []
    const later = (arrive: () => void) => queue.push({ due: clock.now() + this.lagMs, arrive })
    this.underWay = queue
    line.send = (message, content) => {
      const bytes = message.reply.encode(content)
      later(() => this.client.hear(message.id, bytes))
    }
    this.client.out = (id, content) => later(() => answer(line, id, content))
    const { netMod, seeds } = match
    const setup = {
      ...ladderBattle(2 * seed + at, [own, other]),
      ...battle,
      players: [own, other] as const,
      homeaway: at + 1,
      netMod,
      seeds,
      isReconnect,
    }
    this.client.load(setup, match.seats[at].token!)
  }

  /** True if anything came. */
  deliver(until = clock.now()): boolean {
    const hasAny = this.underWay[0]?.due <= until && this.cutUntil <= until
    while (hasAny && this.underWay[0]?.due <= until) this.underWay.shift()!.arrive()
    return hasAny
  }
}

function answer(line: Player, id: number, content: Uint8Array): void {
  const { message, answer } = answerings.get(id)!
  let sequel = (): void => {}
  line.afterReply = work => {
    sequel = work
  }
  const reply = answer(message.request!.decode(content), line)
  if (reply && reply !== SILENCE) line.send(message as Message & { reply: Codec }, reply)
  sequel()
}

/** Events pay only while they run, which is not what is tried here. */
const PAID: readonly number[] = [FightType.ladder, FightType.cooperation]

function playForNothing({ fightType, boss }: Pick<BattleSetup, 'fightType' | 'boss'>): void {
  const enter = () => ({ hp: boss?.bossHP })
  modes.set(fightType, { fightType, enter, end: modes.get(fightType)?.end, settle: () => ({}) })
}

/** Two robots fight each other, or side by side, through the real fight server, over lines that lag and break. */
export class OnlineTable {
  readonly players: readonly Seated[]

  private readonly time = new TestTime()
  private readonly home = mkdtempSync(join(tmpdir(), 'online-'))
  private readonly accounts = new Accounts(join(this.home, 'accounts.json'))

  private constructor(clients: readonly BareClient[]) {
    const game = { accounts: this.accounts, players: new Map(), hasTutorial: false }
    const world = this.accounts.world(1)
    this.players = clients.map((client, at) => {
      const role: Role = { id: world.newRoleId(), zone: 1, name: `Player ${at}`, created: 0, kept: {} }
      this.accounts.addRole(this.accounts.login(role.name, 'token')!, role)
      placeIn(world, role)
      grantShares([role])
      return new Seated(client, role, game)
    })
  }

  static async open(): Promise<OnlineTable> {
    const clients: BareClient[] = []
    while (clients.length < 2) {
      const load = modulesApart()
      const script = await load<typeof import('./BareClient')>('/tools/battle/online/BareClient.ts')
      clients.push(new script.BareClient())
    }
    return new OnlineTable(clients)
  }

  async close(): Promise<void> {
    await this.accounts.close()
    rmSync(this.home, { recursive: true })
  }

  begin(plan: FightPlan): Match {
    const { seed } = plan
    const { fightType = FightType.ladder, boss, mythicKey } = battleOf(plan)
    if (!PAID.includes(fightType)) playForNothing({ fightType, boss })
    const params = mythicKey ? [0, 0, mythicKey.keyID, mythicKey.keyLevel] : boss ? [boss.bossID] : []
    const wish = { fightType, params, banPick: 0, arrayGroup: 0 }
    dice.seed(seed)
    for (const { role } of this.players) coopToday(role).used = 0
    const match = startMatch(this.players.map(({ role }) => ({ role, wish })))
    for (const player of this.players) {
      Object.assign(player, { balances: [], cutUntil: 0, frozenUntil: 0, lagMs: 0 })
      player.connect(match, plan)
    }
    return match
  }

  step(): void {
    this.time.skip(TICK_MS)
    runTimers()
    for (const player of this.players) {
      player.deliver()
      if (player.frozenUntil <= clock.now()) player.client.tick()
    }
  }

  get isPaid(): boolean {
    return this.players.every(({ balances }) => balances.length)
  }

  /** A whole fight. */
  play(plan: FightPlan): OnlineOutcome {
    const { seed } = plan
    const luck = new Dice(`troubles ${seed}`)
    const happens = (everyMs: number) => luck.next() < TICK_MS / everyMs
    const match = this.begin(plan)
    const began = clock.now()
    const faults: string[] = []
    let [troubles, comparisons, calmFrom] = [0, 0, began + 2000]
    for (const player of this.players) player.lagMs = luck.between(0, MOST_LAG_MS)

    while (!this.isPaid && clock.now() - began < LONGEST_FIGHT_MS) {
      this.step()
      if (match.seats[0].isWon !== undefined) continue
      if (happens(TROUBLE_EVERY_MS)) {
        const until = clock.now() + luck.between(0, LONGEST_TROUBLE_MS)
        this.trouble(luck.anyOf(this.players), luck.anyOf(['cut', 'freeze', 'reload'] as const), until, match)
        calmFrom = Math.max(calmFrom, until + 2000)
        troubles++
      } else if (happens(COMPARE_EVERY_MS) && clock.now() > calmFrom && !faults.length) {
        faults.push(...this.compare(match).map(fault => `at ${clock.now() - began} ms: ${fault}`))
        comparisons++
      }
    }
    const seconds = (clock.now() - began) / 1000
    // Whoever is paid twice is so by now.
    for (let ms = 0; ms < 2 * LONGEST_TROUBLE_MS; ms += TICK_MS) this.step()
    const winner = match.seats.findIndex(({ isWon }) => isWon) + 1
    faults.push(...this.faultsOfEnd(match))
    return { faults, seconds, troubles, comparisons, winner, wave: match.wave }
  }

  private trouble(player: Seated, kind: 'cut' | 'freeze' | 'reload', until: number, match: Match): void {
    if (kind === 'freeze') player.frozenUntil = until
    else player.cutUntil = until
    if (kind === 'reload' && !fightToRestore(player.role).ret) player.connect(match, player.plan, true)
  }

  /** Both clocks stand, and everything is delivered. */
  compare({ fight }: Match): string[] {
    do for (const { client } of this.players) client.settle()
    while (this.players.map(player => player.deliver(Number.POSITIVE_INFINITY)).includes(true))
    const [one, other] = this.players.map(({ client }) => client)
    if (!one.isOnItsOwn || !other.isOnItsOwn || one.isAhead || other.isAhead) return []
    const unequal = differences(one.shared(), other.shared())
    const { kills } = one.shared()
    const seen = Object.values(MonsterType).map(type => fight?.kills?.[type] ?? 0)
    const sorts = other.monsters()
    const unlike = [...one.monsters()].filter(([gid, sort]) => (sorts.get(gid) ?? sort) !== sort)
    return [
      ...(unequal.length ? [`the clients differ: ${unequal.join('; ')}`] : []),
      ...(kills && !isDeepStrictEqual(kills, seen)
        ? [`the server has seen ${seen} kills, not ${kills}`]
        : []),
      ...this.players.flatMap(({ client }, at) =>
        client.unlawful().map(fault => `for client ${at + 1}, ${fault}`),
      ),
      ...unlike.map(([gid]) => `monster ${gid} is of two sorts`),
    ]
  }

  private faultsOfEnd({ fightType, seats }: Match): string[] {
    const winners = seats.filter(({ isWon }) => isWon)
    const isVersus = fightType === FightType.ladder
    if (seats[0].isWon === undefined) return ['it has not ended']
    if (isVersus !== (winners.length === 1)) return [`${winners.length} have won`]
    return this.players.flatMap(({ client, balances, role }, at) => [
      ...(isDeepStrictEqual(balances, [seats[at].isWon]) ? [] : [`side ${at + 1} was paid for ${balances}`]),
      // A page that was loaded anew after the end hears only the balance.
      ...([undefined, seats[at].isWon ? role.id : (winners[0]?.fighter.id ?? '0')].includes(client.winner)
        ? []
        : ['two winners are named']),
    ])
  }
}
