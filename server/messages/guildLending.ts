import { summed } from '@/modules/herocultivatemain/growth'
import { type Drop, ItemType } from '@/modules/item_datas/itemKinds'
import { Refusal } from '@/modules/protocol/Refusal'
import { sociaty } from '@/modules/protocol/sociaty'
import { OWN_LOOK } from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { answering, DONE, INVALID } from '../answering'
import { give, type Stack, stackOf } from '../bag'
import { wornAttributes, wornFunctions } from '../equipment'
import type { Feature } from '../features'
import {
  borrowedBy,
  hasLendingPrize,
  type Loan,
  lending,
  lendingWeek,
  lentHeroRecordOf,
  loanEnd,
} from '../guilds/guildLending'
import { guildOf, membersOf } from '../guilds/guilds'
import { heroesOf, levelRowOf, matchHeroesOf } from '../heroes'
import { mailOwed } from '../owed'
import { cardOf } from '../people'
import { relicAttributes, totalOf } from '../relics'
import { isResident, type Role } from '../roles'
import { rowOf } from '../tables'
import { now } from '../time'
import { int64Of, mapOf } from '../wire'

const Code = { over: 8, full: 9 } as const
/** So often one of the guild's residents borrows a player's hero. */
const TURN_SECONDS = 8 * 3600

const mostBorrows = ({ hero }: Loan): number =>
  levelRowOf(hero.heroID, hero.heroLevel)?.sociatyWarBorrowNum ?? 0

function loanRecordOf(loan: Loan) {
  const { hero, beginTime, logs } = loan
  const endTime = loanEnd(loan)
  const counts = { borrowNum: logs.length, borrowMaxNum: mostBorrows(loan) }
  return {
    heroData: lentHeroRecordOf(hero),
    beginTime,
    endTime,
    lastTime: Math.max(0, endTime - now()),
    logs,
    ...counts,
  }
}

const recordsOf = (loans: readonly Loan[]) =>
  mapOf(loans.map(loan => [loan.hero.heroID, loanRecordOf(loan)] as const))

const noteLoan = ({ logs }: Loan, to: Role, logTime: number): void =>
  void logs.push({ logTime, borrowPlayerName: to.name, borrowPlayerSex: cardOf(to).sex })

/** With the residents who have borrowed the hero by now. They leave the last turn to a player. */
function loanOf(role: Role): Loan | undefined {
  const { loan } = lending(role)
  if (!loan || isResident(role)) return loan
  const residents = matesOf(role).filter(isResident)
  const turns = Math.floor((Math.min(now(), loanEnd(loan)) - loan.beginTime) / TURN_SECONDS)
  for (let turn = loan.residentTurns ?? 0; turn < turns; turn++)
    if (residents.length && loan.logs.length < mostBorrows(loan) - 1)
      noteLoan(loan, residents[turn % residents.length], loan.beginTime + (turn + 1) * TURN_SECONDS)
  loan.residentTurns = turns
  return loan
}

function ownLoans(role: Role) {
  const loan = loanOf(role)
  return { currheros: recordsOf(loan ? [loan] : []), heros: recordsOf(lendingWeek(role).lent) }
}

function lend(role: Role, { uuid, id, level }: Stack): Loan {
  const [{ skinGroup: heroSkinGroupID = OWN_LOOK, superSkills }] = matchHeroesOf(role, [id], 0)
  const relicLevel = totalOf(role, id)
  const bonus = summed(wornAttributes(role, id), relicAttributes(id, relicLevel))
  const look = { uuid, heroID: id, heroLevel: level, heroSkinGroupID }
  const hero = { ...look, superSkills, bonus, relicLevel, pveFunctions: wornFunctions(role, id) }
  const loan = { hero, beginTime: now(), logs: [] }
  lending(role).loan = loan
  return loan
}

/** A resident always has its best hero out. */
function runningLoanOf(role: Role): Loan | undefined {
  const loan = loanOf(role)
  if (loan && now() < loanEnd(loan)) return loan
  const worth = ({ id, level }: Stack): number => 1000 * rowOf(ItemTableData, id)!.quality + level
  return isResident(role) ? lend(role, heroesOf(role).toSorted((a, b) => worth(b) - worth(a))[0]) : undefined
}

function matesOf(role: Role): Role[] {
  const guild = guildOf(role)
  return guild ? membersOf(guild).filter(member => member !== role) : []
}

function times(setting: string, count: number) {
  const [, id, each] = setting.split(',').map(Number)
  return count ? [item(id, each * count)] : []
}

/** So far: for the time, and for each mate who has borrowed the hero. */
function earnedBy(loan: Loan): Drop[] {
  const spans =
    (Math.min(now(), loanEnd(loan)) - loan.beginTime) /
    settings.sociaty_war_borrow_out_hero_time_prize_space.value
  return [
    ...times(settings.sociaty_war_borrow_out_hero_time_prize.value, Math.floor(spans)),
    ...times(settings.sociaty_war_borrow_out_hero_num_prize.value, loan.logs.length),
  ]
}

const messages = answering(sociaty, {
  __cs__p_sociaty_war_rolegetborrowoutherodata: (_, { role }) => ({
    ...DONE,
    borrowOutHeroData: ownLoans(role),
  }),

  __cs__p_sociaty_war_roleborrowouthero({ heroUUID }, { role }) {
    const stack = stackOf(role, heroUUID)
    const { lent } = lendingWeek(role)
    if (!guildOf(role) || !stack || rowOf(ItemTableData, stack.id)?.type !== ItemType.hero) return INVALID
    if (lending(role).loan || lent.some(({ hero }) => hero.heroID === stack.id))
      return { errorcode: Refusal.limit }
    lent.push({ ...lend(role, stack), logs: [] })
    return { ...DONE, ...ownLoans(role) }
  },

  __cs__p_sociaty_war_rolereceiveborrowoutheroprize(_, { role }) {
    if (!hasLendingPrize(role)) return { errorcode: Refusal.notReached }
    const prize = earnedBy(loanOf(role)!)
    lending(role).loan = undefined
    give(role, prize)
    return { ...DONE, prize }
  },

  __cs__p_sociaty_war_rolegetsociatyborrowhero(_, { role }) {
    const players = matesOf(role).flatMap(mate => {
      const loan = runningLoanOf(mate)
      return loan ? [[int64Of(mate.id), { nickname: mate.name, heros: recordsOf([loan]) }] as const] : []
    })
    return { ...DONE, borrowHeroData: { players: mapOf(players) } }
  },

  __cs__p_sociaty_war_roleborrowherofromsociaty({ borrowHeroID, borrowPlayerID }, { role }) {
    const owner = matesOf(role).find(({ id }) => borrowPlayerID.equal(int64Of(id)))
    const loan = owner && runningLoanOf(owner)
    const { borrowed } = lendingWeek(role)
    if (!loan || !borrowHeroID.equal(int64Of(loan.hero.uuid)) || loan.logs.length >= mostBorrows(loan))
      return { errorcode: Code.over }
    if (borrowed.length >= settings.sociaty_war_borrow_hero_max_num.value) return { errorcode: Code.full }
    if (borrowed.some(({ heroID }) => heroID === loan.hero.heroID)) return { errorcode: Refusal.taken }
    borrowed.push({ ...loan.hero, owner: owner.id })
    noteLoan(loan, role, now())
    return {
      ...DONE,
      borrowHero: mapOf(
        borrowedBy(role).map(hero => [hero.heroID, { heroData: lentHeroRecordOf(hero) }] as const),
      ),
    }
  },
})

export const feature: Feature = {
  messages,
  sharedReplies: [
    { message: sociaty.Sociaty_War_RoleGetSociatyBorrowHero },
    { message: sociaty.Sociaty_War_RoleGetBorrowOutHeroData },
  ],
  leavesGuild(role) {
    const loan = loanOf(role)
    mailOwed(role, 'union_war', loan ? earnedBy(loan) : [])
    lending(role).loan = undefined
  },
}
