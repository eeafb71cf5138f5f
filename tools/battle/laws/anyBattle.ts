/*
 * Makes up a battle from a seed. The seed's remainder picks the mode, while the dice draw two
 * players with heroes, awakenings and gear, and then whatever the mode leaves open. The result is
 * a ladder battle whose fields are overridden by those that the mode returns, so a mode names only
 * what differs. The same seed with fresh dice gives the same setup as long as the order of the
 * draws stays.
 */
import { artifacts, chapters, trialFight } from '../../../content/braveTrials'
import { duelSpirit } from '../../../content/duelSpirit'
import { SceneBuff } from '../../../content/events/arenas'
import { allGems, allWorn, drawGear } from '../../../content/gear/all'
import { allHeroes } from '../../../content/heroes'
import { Robot } from '../../../content/robots'
import { Awakening } from '../../../content/roster/terms'
import { seasonBuff, seasons } from '../../../content/seasons'
import { Dice } from '../../../server/dice'
import { rowsOf } from '../../../server/tables'
import type { BattleSetup, HeroSetup, PlayerSetup } from '../../../src/modules/battle/base/BattleSetup'
import { FightType } from '../../../src/modules/battle/base/fightTypes'
import { NetMod } from '../../../src/modules/battle/base/kinds'
import { TEAM_SIZE } from '../../../src/modules/battle/base/rules'
import { SociatyWarBossLevelTableData } from '../../../src/staticdata/guild'
import { BossRewardOrderInfoTableData } from '../../../src/staticdata/shop'
import { ladderBattle, withGear } from '../setups'

const LEVELS = [1, Awakening.first, Awakening.second]
/**
 * Modes spread this first, so that what they write after it wins, as the campaignId of the mythic
 * mode does.
 */
const partners = { fightPattern: 2, campaignId: 821001 }
const againstBoss = { fightPattern: 2, campaignId: 827001 }
/**
 * Fills the second place where one plays alone; the empty list of heroes is what marks it.
 */
const NOBODY: PlayerSetup = { roleID: '0', score: 0, heroes: [] }

type Players = BattleSetup['players']

/** The kinds of battle whose rules differ. In most a robot is the rival or partner. */
export const MODES: Readonly<Record<string, (dice: Dice, players: Players) => Partial<BattleSetup>>> = {
  // Nothing to override: the ladder battle is the base of all modes.
  ladder: () => ({}),
  quick: () => ({ fightType: FightType.kingsLeague, campaignId: 821003 }),
  gods: () => ({ fightType: FightType.godVsDemon }),
  // Summons that bring only the featured hero need decks that have it.
  streak: () => ({
    fightType: FightType.winStreak,
    sceneBuffs: Object.values(SceneBuff).filter(buff => buff !== SceneBuff.call),
  }),
  coop: dice => ({
    ...partners,
    fightType: FightType.cooperation,
    sceneBuffs: [seasonBuff(dice.anyOf(seasons).id)],
  }),
  hunt: () => ({ ...partners, fightType: FightType.huntingRace }),
  duel: dice => ({
    ...partners,
    fightType: FightType.duelMatch,
    duel: { evilId: duelSpirit.id, fightPower: dice.between(1000, 50_000) },
  }),
  // One key sets both campaign and map: key 3 gives campaign 858503 and map 3.
  mythic: dice => {
    const keyID = dice.between(1, 5)
    const mythicKey = { keyID, keyLevel: dice.between(1, 10) }
    return {
      ...partners,
      fightType: FightType.mythicPlus,
      campaignId: 858500 + keyID,
      mythicKey,
      mythicMap: keyID,
    }
  },
  bounty: dice => ({
    ...againstBoss,
    fightType: FightType.bountyBoss,
    boss: { bossID: dice.anyOf(rowsOf(BossRewardOrderInfoTableData)).id },
  }),
  guildBoss: (dice, [own, other]) => {
    // The boss may start already hurt, with anything from 1 up to its full points, so it never
    // starts dead.
    const { bossID, bossLevel, maxHP } = dice.anyOf(rowsOf(SociatyWarBossLevelTableData))
    const boss = { bossID, bossLevel, bossHP: dice.between(1, maxHP), bossMaxHP: maxHP }
    // The partner is either the second player or nobody, so both forms of this fight come up.
    const players = [own, dice.anyOf([other, NOBODY])] as const
    return { ...againstBoss, fightType: FightType.unionWarBoss, boss, players }
  },
  trials: (dice, [own]) => {
    // Brought artifacts go on top of the player's own functions. One that opens another adds both
    // ids, one that doesn't adds just its own.
    const brought = dice.someOf(artifacts, dice.between(0, 5))
    const pveFunctions = [
      ...own.pveFunctions!,
      ...brought.flatMap(({ id, opens }) => (opens ? [id, opens.id] : id)),
    ]
    return {
      fightType: FightType.braveTrials,
      netMod: NetMod.online,
      campaignId: trialFight(dice.anyOf(chapters).id),
      players: [{ ...own, pveFunctions }, NOBODY],
    }
  },
}

/** They take turns. */
export const modeOf = (seed: number): string => Object.keys(MODES)[seed % Object.keys(MODES).length]

/** Two hard robots with decks from the whole roster at any awakening, and any gear. */
export function anyPlayers(dice: Dice): Players {
  // The awakening is drawn for each hero on its own, so a deck can mix all three levels.
  const hero = (entry: (typeof allHeroes)[number]): HeroSetup => {
    const level = dice.anyOf(LEVELS)
    // About one hero in five gets a super skill. Its id is put together from two draws: 2 and 3
    // give 818000 + 20 + 3 = 818023.
    const superSkills =
      dice.next() < 0.2 ? [818000 + 10 * dice.between(0, 2) + dice.between(1, 5)] : undefined
    return { heroID: entry.id, heroUUID: String(entry.id), level, attr: entry.baseAttr, superSkills }
  }
  const player = (roleID: string): PlayerSetup => {
    const heroes = dice.someOf(allHeroes, TEAM_SIZE).map(hero)
    const gear = drawGear(
      heroes.map(({ heroID }) => heroID),
      list => dice.anyOf(list),
    )
    // Entries that only roguelike battles know are left out, whichever mode the seed has picked.
    const worn = dice.someOf(
      allWorn.filter(entry => !entry.onlyInRoguelike),
      dice.between(0, 3),
    )
    const more = [...worn, ...dice.someOf(allGems, dice.between(0, 2))].map(({ id }) => id)
    // The set drops ids that come up twice, in the drawn gear and among the extra pieces, so none
    // takes effect double.
    const pveFunctions = [...new Set([...gear.pveFunctions, ...more])]
    return withGear({ roleID, score: 0, aiid: Robot.hard, heroes }, { ...gear, pveFunctions })
  }
  // The first player is drawn completely before the second, from the same dice.
  return [player('1'), player('2')]
}

/**
 * The order of MODES matters: with eleven modes, seed 18 leaves 7 and gives mythic, and one more
 * mode would change that. A caller that hands in its own dice can go on drawing from them after
 * the setup; otherwise fresh dice are made from the seed.
 */
export function anyBattle(seed: number, dice = new Dice(seed)): BattleSetup {
  const players = anyPlayers(dice)
  // The mode comes last and so wins over the ladder's fields, the players included where it
  // returns its own.
  return { ...ladderBattle(seed, players), ...MODES[modeOf(seed)](dice, players) }
}
