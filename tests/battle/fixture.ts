import { onTestFinished } from 'vitest'
import { rows, type TableRows } from '../../content/rows'
import type { SettingName } from '../../content/settings'
import { BattleLoop } from '../../src/modules/battle/base/BattleLoop'
import type { BattleSetup, HeroSetup } from '../../src/modules/battle/base/BattleSetup'
import { BattleState } from '../../src/modules/battle/base/kinds'
import type { SpawnScript } from '../../src/modules/battle/base/monster/spawnScript'
import { PveActionControl } from '../../src/modules/battle/base/PveActionControl'
import { PveControl } from '../../src/modules/battle/base/PveControl'
import { PveWaveControl } from '../../src/modules/battle/base/PveWaveControl'
import { TICK_MS } from '../../src/modules/battle/base/rules'
import { PveStateControl } from '../../src/modules/battle/base/state/PveStateControl'
import { PveTweenControl } from '../../src/modules/battle/base/tween/PveTweenControl'
import { VOPveControl } from '../../src/modules/battle/base/vos/VOPveControl'
import { VORandomSeedControl } from '../../src/modules/battle/base/vos/VORandomSeedControl'
import { ItemHeroTableData } from '../../src/staticdata/heroes'
import { ConfigIntTableData } from '../../src/staticdata/player'
import { ladderBattle, playerOf, USUAL_DECK } from '../../tools/battle/setups'
import { useContent } from '../../tools/battle/useContent'

type Deck = readonly (number | HeroSetup)[]

export interface BattleOptions extends Partial<BattleSetup> {
  /** Besides the content's; one with a key takes the place of the content's. Keep them in a constant: that is faster. */
  readonly rows?: readonly TableRows[]
  readonly settings?: Partial<Record<SettingName, string | number>>
  /** Of both camps, or of each. */
  readonly deck?: Deck
  readonly otherDeck?: Deck
  /** The campaign's waves (true) or these. Absent: no monster comes by itself, and no boss. */
  readonly waves?: true | SpawnScript
  /** The battle stays in its opening, instead of going straight to the monsters. */
  readonly opening?: boolean
}

let loaded: readonly unknown[] | undefined
let isRunning = false

/**
 * Starts a ladder battle that nobody plays and this client computes alone; the role ids are "1" and "2".
 * It is torn down when the next one starts or the test ends.
 */
export function startBattle(options: BattleOptions = {}) {
  const { rows: _, settings: __, deck = USUAL_DECK, otherDeck = deck, waves, opening, ...match } = options
  const setup = { ...ladderBattle(1, [playerWith('1', deck), playerWith('2', otherDeck)]), ...match }
  endBattle()
  loadContent(options, setup)
  onTestFinished(endBattle)
  isRunning = true
  PveControl.getInstance().enterGame(setup)
  PveControl.getInstance().begin()
  if (waves && waves !== true) {
    PveWaveControl.getInstance().setScript(waves)
    PveWaveControl.getInstance().setCurrentBattleBossID()
  }
  if (!opening) PveStateControl.getInstance().switchState(BattleState.monsters)
  if (!opening && !waves) {
    PveWaveControl.getInstance().stop()
    PveStateControl.getInstance().monsterPhase.removeTimer()
  }
  return { setup, pass, until, player, build }
}

export function endBattle(): void {
  if (isRunning) PveControl.getInstance().destroy()
  isRunning = false
}

/** So many whole ticks as cover the time, unless the battle pauses. */
export function pass(ms: number): void {
  for (let left = ms; left > 0; left -= TICK_MS) PveTweenControl.getInstance().refresh(TICK_MS)
}

/** Ticks until something holds, and tells how long that took. */
export function until(holds: () => unknown, mostMs = 600_000): number {
  const loop = BattleLoop.getInstance()
  const start = loop.ticks
  for (let waited = 0; !holds(); waited += TICK_MS) {
    if (waited > mostMs) throw new Error(`It has not come about in ${mostMs} ms: ${holds}`)
    pass(TICK_MS)
  }
  return (loop.ticks - start) * TICK_MS
}

export const player = (camp: number) => VOPveControl.getInstance().getPlayerInfoByCamp(camp)

/** Puts a tower on a square, for free. */
export function build(camp: number, heroId: number, square: number, mixLevel = 1, level = 1) {
  const seed = VORandomSeedControl.getInstance().getSeedIDByIndex(square)
  const tower = PveActionControl.getInstance().buildTower(camp, heroId, square, level, mixLevel, seed, 1)
  if (!tower) throw new Error(`Hero ${heroId} was not built on square ${square} of camp ${camp}.`)
  return tower
}

const playerWith = (roleID: string, deck: Deck) => ({
  ...playerOf(roleID, []),
  heroes: deck.map(hero => (typeof hero === 'number' ? { heroID: hero, level: 1 } : hero)),
})

/** Heroes that a test has made up get an empty row as an item. */
function loadContent({ rows: own = [], settings = {} }: BattleOptions, setup: BattleSetup): void {
  const heroIds = [...new Set(setup.players.flatMap(({ heroes }) => heroes.map(hero => hero.heroID)))]
  const lacking = () => heroIds.filter(id => !ItemHeroTableData.getData(id))
  const wanted = [JSON.stringify(settings), ...own]
  const isLoaded = loaded?.length === wanted.length && loaded.every((one, i) => one === wanted[i])
  if (isLoaded && !lacking().length) return
  const values = Object.entries(settings).map(([name, value]) => ({ name, value: String(value) }))
  const written = [...own, rows(ConfigIntTableData, values)]
  useContent(written)
  const madeUp = lacking().map(id => ({ id, heroID: id }))
  if (madeUp.length) useContent([...written, rows(ItemHeroTableData, madeUp)])
  loaded = wanted
}
