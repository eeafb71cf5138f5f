import { SoundId } from '../../src/common/sound/SoundId'
import { BuffType } from '../../src/modules/battle/base/buff/buffTypes'
import type { CSVPveBuffData, CSVSkillEffectTableData, CSVSkillTableData } from '../../src/staticdata/skills'
import type { RowOf, TableRows } from '../rows'
import type { HeroLook } from '../skeletons/heroes'
import { Find, fixed, homing, idsOf, ofAttack, onNeighbours, onTarget, type shown, times } from './phrases'
import { Attribute, type Job, type Text } from './terms'

type SkillRow = RowOf<typeof CSVSkillTableData.columns>
/** Buffs for one piece; for its neighbours there is `aurasInitSkillStart`. */
type BuffColumn = Extract<keyof SkillRow, `buffsInit${string}`>
export type Skill = Omit<SkillRow, 'id' | BuffColumn> & {
  readonly [Name in BuffColumn]?: readonly { id: number; receiverType: number; auraType: 0 }[]
}
export type Effect = Omit<RowOf<typeof CSVSkillEffectTableData.columns>, 'id' | 'type'>
/**
 * `maxNum` of it can be held at once, and `mark` shows on the holder. Together they change its attribute by `atMost`, as a
 * share.
 */
export type Buff = Omit<RowOf<typeof CSVPveBuffData.columns>, 'id'> & {
  maxNum?: number
  mark?: number
  atMost?: number
}

/** Makes a misspelt column an error: `Row` is made from what is written, and would simply have it. */
type OnlyColumns<Row> = { readonly [Name in Exclude<keyof Row, keyof Effect>]: 'there is no such column' }
type Made<Row> = Row & { readonly id: number }
type Look = Omit<HeroLook, 'id'> & Required<Pick<HeroLook, 'gesture'>>

/** All that makes a hero. */
export interface HeroDeclaration {
  /** Of its item, its rows and its figure. */
  readonly id: number
  readonly called: readonly [ch: string, en: string]
  readonly quality: number
  readonly job: (typeof Job)[keyof typeof Job]
  readonly gender: number
  /** At level 1. */
  readonly attack: number
  /** Seconds between two attacks. */
  readonly interval: number
  /** Further attributes, by their type. */
  readonly traits?: Readonly<Record<number, number>>
  /** One that goes by the piece's merge level. */
  readonly gift?: (mixLevel: number) => readonly [attribute: number, value: number]
  readonly badge?: number
  /** The hero level from which it shows, if an awakening brings what it counts. */
  readonly badgeFrom?: number
  readonly look: Look
  readonly shot: ReturnType<typeof shown>
  skills(kit: Kit): void
}

/** What a hero's pieces can do from a level on. */
export interface Stage {
  readonly level: number
  text: Text
  skillIds: number[]
  /** These only against a rival, and those only beside a partner or alone. */
  readonly versusIds: number[]
  readonly peaceIds: number[]
  endowment?: Endowment
}

/** Attributes that a hero brings into the battle, whether or not a piece of it stands. */
export interface Endowment {
  readonly attributeVec: readonly ReturnType<typeof fixed>[]
  /** Absent: only its own pieces. */
  readonly attributeTarget?: typeof ALL_HEROES
  /** Absent: the same at every merge level. */
  readonly attributeRate?: typeof FOR_EACH_STAR
}
export const ALL_HEROES = -1
export const FOR_EACH_STAR = -1

/** A hero's second figure has its id plus this. */
const SECOND_FORM = 20_000
/** As a cool-down. */
const NEVER = 1_000_000_000

/** Writes down a hero's rows. The ids of each kind count up from the hero's times 100. */
export class Kit {
  readonly skillRows: Made<Skill>[] = []
  readonly effectRows: Made<Effect & { type: number }>[] = []
  readonly buffRows: Made<Buff>[] = []
  readonly otherRows: TableRows[] = []
  readonly stages: Stage[] = [
    { level: 1, text: { ch: '', en: '' }, skillIds: [], versusIds: [], peaceIds: [] },
  ]
  secondLook: HeroLook | undefined

  constructor(readonly hero: HeroDeclaration) {}

  effect<const Row extends Effect>(type: number, row: Row & OnlyColumns<Row> = {} as never): Made<Row> {
    return this.keep(this.effectRows, { type, ...row })
  }

  /** It is a group of its own, in which a new one replaces the oldest. */
  buff(row: Buff): Made<Buff> {
    return this.keep(this.buffRows, {
      groupID: this.nextId(this.buffRows),
      level: 1,
      isRefreshOneLevel: true,
      ...row,
    })
  }

  /** Buffs for the counts from 1, of which a piece holds one. */
  ladder(length: number, rung: (count: number) => Buff): Made<Buff>[] {
    const groupID = this.nextId(this.buffRows)
    return Array.from({ length }, (_, i) => this.buff({ ...rung(i + 1), groupID, level: i + 1 }))
  }

  /** The buff that gives it its second figure. */
  form(differences: Partial<Look>, more: Partial<Buff> = {}): Made<Buff> {
    this.secondLook = { ...this.hero.look, ...differences, id: this.hero.id + SECOND_FORM }
    return this.buff({ type: BuffType.shapeshift, paramInt: this.secondLook.id, ...more })
  }

  /** A skill that no piece has by itself: effects fire it, or hand it out. */
  shot(own: Skill = {}, ...effects: Made<Effect>[]): Made<Skill> {
    return this.keep(this.skillRows, {
      skillType: 1,
      attackType: 1,
      skillReleaseType: 1,
      isAction: true,
      isBullet: true,
      isWaitMonster: true,
      typeFindEnemy: Find.front,
      cdTime: times(1000, Attribute.interval),
      cdTimeInit: times(700, Attribute.interval),
      cdTimeMax: 150,
      releaseSkillDelay: 180,
      skillDamage: ofAttack(1),
      ...homing,
      ...this.hero.shot,
      ...own,
      skillEffectVec: idsOf(effects),
    })
  }

  /** Effects on a hit's skill and on its release belong here. Of two attacks, an effect switches one off. */
  attack(own: Skill = {}, ...effects: Made<Effect>[]): Made<Skill> {
    return this.learn(this.shot(own, ...effects))
  }

  /** A further shot on a clock of its own; without a time, only when an effect makes it due. */
  volley(ms: number | undefined, own: Skill): Made<Skill> {
    return this.attack({ isAction: false, cdTime: fixed(ms ?? NEVER), cdTimeInit: fixed(0), ...own })
  }

  /** Its effects act every so often. */
  every(ms: number, own: Skill, ...effects: Made<Effect>[]): Made<Skill> {
    return this.learn(this.quiet(ms, own, effects))
  }

  /** The heroes beside the piece hold the buff. */
  radiate(buff: Made<Buff>): void {
    this.every(NEVER, { aurasInitSkillStart: onNeighbours(buff) })
  }

  /** Effects that the piece carries, for the moments at which the battle asks it. */
  passive(...effects: Made<Effect>[]): void {
    this.every(NEVER, {}, ...effects)
  }

  /** The same for an effect that reaches the other camp, and what takes its place where that is no rival's. */
  againstRival(effect: Made<Effect>, otherwise: Made<Effect>): void {
    this.stage.versusIds.push(this.quiet(NEVER, {}, [effect]).id)
    this.stage.peaceIds.push(this.quiet(NEVER, {}, [otherwise]).id)
  }

  /** What follows comes with this hero level. */
  awaken(level: number): void {
    this.stages.push({ ...structuredClone(this.stage), level, text: { ch: '', en: '' } })
  }

  /** From this awakening on its first attack has these effects too. That is a new row, with another id. */
  sharpen(...effects: Made<Effect>[]): void {
    this.improve(({ skillEffectVec = [] }) => ({ skillEffectVec: [...skillEffectVec, ...idsOf(effects)] }))
  }

  /** And from this one on its hits leave the buff on the monster. */
  lace(buff: Made<Buff>): void {
    this.improve(({ buffsInitHurt = [] }) => ({ buffsInitHurt: [...buffsInitHurt, ...onTarget(buff)] }))
  }

  endow(endowment: Endowment): void {
    this.stage.endowment = endowment
  }

  /** From this awakening on it lacks the skill that holds this effect. */
  outgrow(effect: Made<Effect>): void {
    const holder = this.skillRows.find(skill => skill.skillEffectVec?.includes(effect.id))
    this.stage.skillIds = this.stage.skillIds.filter(id => id !== holder?.id)
  }

  /** What the player reads of the hero, or of its latest awakening. Take the numbers from the rows. */
  tell(ch: string, en: string): void {
    this.stage.text = { ch, en }
  }

  private improve(change: (attack: Skill) => Skill): void {
    const { skillIds } = this.stage
    const { id: _, ...attack } = this.skillRows.find(({ id }) => id === skillIds[0])!
    skillIds[0] = this.keep(this.skillRows, { ...attack, ...change(attack) }).id
  }

  private get stage(): Stage {
    return this.stages[this.stages.length - 1]
  }

  private quiet(ms: number, own: Skill, effects: readonly Made<Effect>[]): Made<Skill> {
    return this.keep(this.skillRows, {
      skillType: 1,
      soundId: ms < NEVER ? SoundId.spell : 0,
      cdTime: fixed(ms),
      cdTimeMax: ms,
      ...own,
      skillEffectVec: idsOf(effects),
    })
  }

  private learn(skill: Made<Skill>): Made<Skill> {
    this.stage.skillIds.push(skill.id)
    return skill
  }

  private nextId(kept: readonly unknown[]): number {
    return this.hero.id * 100 + kept.length + 1
  }

  private keep<Row extends object>(kept: { id: number }[], row: Row): Made<Row> {
    const made = { ...row, id: this.nextId(kept) }
    kept.push(made)
    return made
  }
}

/** Types a list of heroes, so that a mistake in one is reported where it stands, not wherever the list is used. */
export const heroes = <Name extends string>(list: Readonly<Record<Name, HeroDeclaration>>) => list
