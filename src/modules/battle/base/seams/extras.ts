import type { StructInitTrap } from '@/staticdata/cells'
import type { CSVSkillTableData } from '@/staticdata/skills'
import type { XY } from '@/utils/PointCheat'
import type { IBOPveRole } from '../IBOPveRole'
import type { BOMonster } from '../monster/BOMonster'
import type { BOTower } from '../tower/BOTower'
import type { VOMonster } from '../vos/VOMonster'
import type { VORole } from '../vos/VORole'
import type { VOTower } from '../vos/VOTower'

/** Where a trap is to lie: on the map, and along the path. */
export interface TrapPlace {
  readonly x: number
  readonly y: number
  readonly distance: number
}

/** The boss of a guild's battle. */
export interface UnionBoss {
  readonly bossID: number
  /** As the battle began. */
  readonly bossHP: number
  readonly hp_really: number
  /** What the report says that it has lost. */
  realTotalDamage: number
  is(monster: VOMonster): boolean
}

/**
 * Units and rules that only some battles have: traps, rollers, trainers, player skills, what a mode adds. Each puts
 * itself here; until then the battle goes on as if nobody had brought one.
 */
export const extras = {
  /** A trap by its id, on the path of a side. */
  layTrap: (_source: VORole, _trapId: number, _homeaway: number, _distance: number): void => {},
  trainer: (_camp: number): IBOPveRole | undefined => undefined,
  /** The battle object of a unit that is neither tower nor monster. */
  getIBORole: (_roleType: number, _gid: number): IBOPveRole | undefined => undefined,
  unionBoss: (): UnionBoss | undefined => undefined,
  /** Roguelike and mythic plus: how long the battle has taken, in seconds. */
  fightTime: (): number => 0,
  duelFightPower: (): number => 0,
  feedDuelSpirit: (_monsterType: number): void => {},
  trapPlace: (_skill: CSVSkillTableData, _tower: VORole): TrapPlace | undefined => undefined,
  addTrap: (_trap: Readonly<StructInitTrap>, _source: VORole, _target: VORole, _distance: number): void => {},
  resetTrainerSeed: (): void => {},
  /** The battle to be restored is a roguelike one that a fresh login has found. */
  isAbandoned: (): boolean => false,
  /** Rebuilds a battle against a robot from the scene that the server has kept. */
  restoreRebotSceneInfo: (): void => {},
  /** A scene is being restored. */
  isReconnectIng: (): boolean => false,
  /** Lasting buffs for a new monster: of player skills and the duel's; of the scene skills of mythic plus. */
  addPlayerSkillBuffsToMonster: (_monster: BOMonster): void => {},
  addSceneSkillBuffsToMonster: (_monster: BOMonster): void => {},
  /** Steps of a hero's damage: the camp's player skill, fight power and duel, mythic plus. */
  playerSkillDamage: (_tower: VORole, damage: number): number => damage,
  damageByFightPower: (_tower: VORole, _monster: VORole, damage: number): number => damage,
  mythicPlusDamage: (_camp: number, damage: number): number => damage,
  /** Roguelike: what the player's strength outside the battle adds. */
  outOfFightDamagePercent: (): number => 0,
  /** Mythic plus: a monster that arrives costs time instead of lives. */
  monsterPassDeductTime: (_camp: number): void => {},
  /** Mythic plus: a kill counts for the key's tasks, and for the bosses that may be summoned. */
  addMythicKill: (): void => {},
  /** Mythic plus: what its skills hand on to a new tower. */
  addSceneSkillBuffsToNewTower: (_tower: VOTower): void => {},
  /** Roguelike: what a kill adds to the trophy level. */
  addTrophies: (_monster: VORole, _count: number): void => {},
  /** Roguelike: the last life is gone. */
  roguelikeLost: (): void => {},
  /** What the strength limits of a mode give a new tower: attributes, effects, and skills once it has its clocks. */
  setStrongAttributes: (_tower: VOTower): void => {},
  addStrongSkillEffects: (_tower: VOTower): void => {},
  setStrongSkills: (_tower: BOTower): void => {},
  /** Those that buff every new tower, in this order: player skills, scene skills, duel skills, the trainer. */
  addBuffsToNewTower: (_tower: VOTower): void => {},
  /** An own tower has left, so the helper's advice may be stale. */
  resetHelper: (): void => {},
  /** Own towers have changed places, and the helper may be pointing at two of them. */
  resetMixHelper: (): void => {},
  /** Developers' tools: monsters stop coming, and nobody loses a life. */
  areWavesHeld: (): boolean => false,
  areLivesKept: (): boolean => false,
  /** Developers' tools: an attack strikes all around a place, or between corners if it has them. */
  outlineArea: (_x: number, _y: number, _radius: number, _corners?: readonly XY[]): void => {},
  /** A person's tap has brought a tower: player skills that count summons answer. */
  playerHasSummoned: (_camp: number): void => {},
}
