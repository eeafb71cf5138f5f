import type { HeroAttribute } from '@/modules/herocultivatemain/growth'
import { settings } from '../../content/settings'
import { kept, keptFor, owesNothing } from '../kept'
import type { Role } from '../roles'
import { now } from '../time'
import { int64Of } from '../wire'
import { warNumber } from './guildWarCalendar'

// Heroes that members lend each other for the guild's war.

export interface LentHero {
  /** In its owner's bag. */
  readonly uuid: number
  readonly heroID: number
  readonly heroLevel: number
  readonly heroSkinGroupID: number
  /** What its owner has given it. Loans of earlier versions don't know that. */
  readonly bonus?: readonly HeroAttribute[]
  readonly superSkills?: readonly number[]
  readonly relicLevel?: number
  /** Of its equipment. */
  readonly pveFunctions?: readonly number[]
}

export interface Loan {
  readonly hero: LentHero
  readonly beginTime: number
  readonly logs: {
    readonly logTime: number
    readonly borrowPlayerName: string
    readonly borrowPlayerSex: number
  }[]
  /** How often a resident's turn to borrow it has come. */
  residentTurns?: number
}

/** It stays until its prize is taken. */
export const lending = kept('lending', () => ({ loan: undefined as Loan | undefined }))

/** A week as the war counts it. */
export const lendingWeek = keptFor(
  'lendingWeek',
  warNumber,
  () => ({
    lent: [] as Loan[],
    borrowed: [] as (LentHero & { readonly owner: string })[],
  }),
  owesNothing,
)

export const loanEnd = ({ beginTime }: Loan): number =>
  beginTime + settings.sociaty_war_borrow_out_hero_time.value

export function hasLendingPrize(role: Role): boolean {
  const { loan } = lending(role)
  return !!loan && now() >= loanEnd(loan)
}

/** No two have the same `heroID`. */
export const borrowedBy = (role: Role): readonly LentHero[] => lendingWeek(role).borrowed

/** The role may borrow others. The next war does the same. */
export const returnBorrowed = (role: Role): void => void lendingWeek(role).borrowed.splice(0)

export const lentHeroRecordOf = ({ uuid, heroID, heroLevel, heroSkinGroupID }: LentHero) => ({
  heroID,
  heroLevel,
  heroSkinGroupID,
  heroUUID: int64Of(uuid),
})
