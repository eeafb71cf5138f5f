import type {
  Hall,
  RankData,
  RankGuild,
  RankPage,
  RankRole,
} from '@/modules/game_setting/panel_rank/vos/rankList'
import { Enum_RANKLIST_TYPE as List } from '@/modules/protocol/data/enum/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { placeAmong } from '@/utils/placeAmong'
import { sumOf } from '@/utils/sumOf'
import { attribute } from './attributes'
import { recordsOf, stacksOf } from './bag'
import { Dice } from './dice'
import { askFeatures } from './features'
import type { Fighter } from './fighters'
import { shared } from './kept'
import { profileOf } from './profiles'
import { strengthOf } from './residents'
import { isResident, type Role, worldOf } from './roles'
import { trophiesOf } from './seasons'
import { now } from './time'
import type { World } from './world'

// Rank lists and the hall of fame. Features say what is ranked, in their hook `standings`.

/** Which list: its type, and what tells lists of one type apart. */
export interface RankList {
  readonly rankType: number
  readonly activityID?: number
  readonly value?: number
}

export interface RankedTeam {
  readonly heroes: readonly Pick<Fighter['heroes'][number], 'id' | 'level' | 'skinGroup'>[]
  readonly gem?: Fighter['gem']
}

/** Small enough to be kept. */
export const rankedTeam = ({ heroes, gem }: Fighter): RankedTeam => ({
  heroes: heroes.map(({ id, level, skinGroup }) => ({ id, level, skinGroup })),
  gem,
})

export interface Standing extends Pick<RankData, 'score' | 'power'> {
  /** Whose place it is: one role, a pair, or the members of a guild. */
  readonly roles: readonly Role[]
  readonly sociaty?: RankGuild
  /** Shown in place of the usual line-up, in the order of the roles. */
  readonly teams?: readonly (RankedTeam | undefined)[]
  /** What takes too long to be reckoned for more than the rows of a page. */
  readonly details?: () => Pick<Standing, 'teams' | 'power'>
}

const PLACES = 100
const PER_PAGE = 10
const HALL_PLACES = 10

/** In UTC seconds. */
interface Round {
  readonly begin: number
  readonly end: number
}

export interface Invented {
  readonly best: number
  readonly seed: string
  readonly unit?: number
  /** So long the scores grow. */
  readonly during?: Round
  /** The trophies that let a player take part. */
  readonly trophies?: number
}

const START = 0.1

/** The share of their scores that residents have by now, from a small start. */
export function grownIn({ begin, end }: Round): number {
  const passed = Math.min(1, Math.max(0, (now() - begin) / (end - begin)))
  return START + (1 - START) * passed
}

/**
 * A standing for each role. With `invented`, residents get scores up to its best, the strong ones mostly higher; those who
 * couldn't take part have no place.
 */
export function ofRoles(world: World, scoreOf: (role: Role) => number, invented?: Invented): Standing[] {
  const dice = new Dice(`${world.zone} ${invented?.seed}`)
  const unit = invented?.unit ?? 1
  const grown = invented?.during ? grownIn(invented.during) : 1
  const invent = (role: Role, best: number): number =>
    Math.ceil(grown * best * strengthOf(role) ** 1.5 * (0.7 + 0.3 * dice.next()))
  const least = invented?.trophies ?? 0
  const isFit = (role: Role): boolean =>
    !isResident(role) || attribute(role, Attr.ROLE_ATTR_MAX_SCORE) >= least
  return world.roles.filter(isFit).map(role => ({
    roles: [role],
    score: invented && isResident(role) ? unit * invent(role, invented.best / unit) : scoreOf(role),
  }))
}

/**
 * For modes that are played by two: residents pair up in their order. Gives nobody for whoever isn't the first of a pair.
 */
export function pairOfResidents(singles: readonly Standing[], first: Role): Role[] {
  const residents = singles.map(({ roles: [role] }) => role).filter(isResident)
  const at = residents.indexOf(first)
  const pair = residents.slice(at, at + 2)
  return at % 2 === 0 && pair.length === 2 ? pair : []
}

/** The best first, and of equal ones the one who asks. Whoever has no score has no place. */
export function inOrder(standings: readonly Standing[], asker?: Role): Standing[] {
  const isOwn = ({ roles }: Standing): number => Number(!!asker && roles.includes(asker))
  return standings.filter(({ score }) => score > 0).sort((a, b) => b.score - a.score || isOwn(b) - isOwn(a))
}

export const placeOf = (standings: readonly Standing[], score: number): number =>
  placeAmong(
    standings.map(each => each.score),
    score,
  )

const everyoneIn = (world: World, list: RankList, asker?: Role): Standing[] =>
  inOrder(askFeatures('standings', world, list).find(each => each) ?? [], asker)

export const ranking = (world: World, list: RankList, asker?: Role): Standing[] =>
  everyoneIn(world, list, asker).slice(0, PLACES)

const isGoldLeague = ({ rankType }: RankList): boolean =>
  rankType >= List.RANKLIST_TYPE_ACTIVITY_GOLDENLEAGUE_1 &&
  rankType <= List.RANKLIST_TYPE_ACTIVITY_GOLDENLEAGUEHISTORY

/** The gold league's lists tell its points in a field of their own, and the trophies as the score. */
const leagueFigures = ({ score, roles: [role] }: Standing) => ({
  goldenleaguescore: score,
  score: trophiesOf(role),
})

/** One page as a role sees it; the nearest one, if there is no such page. */
export function rankPage(asker: Role, list: RankList, wanted: number): RankPage {
  const everyone = everyoneIn(worldOf(asker), list, asker)
  const all = everyone.slice(0, PLACES)
  const maxpage = Math.ceil(all.length / PER_PAGE)
  const page = Math.max(1, Math.min(wanted, maxpage))
  const first = (page - 1) * PER_PAGE
  const at = (rankID: number) => {
    const standing = all[rankID - 1]
    return { ...dataOf(standing, all), ...(isGoldLeague(list) && leagueFigures(standing)) }
  }
  const places = all.slice(first, first + PER_PAGE).map((_, index) => first + index + 1)
  const playerrank = all.findIndex(({ roles }) => roles.includes(asker)) + 1
  return {
    rankType: list.rankType,
    page,
    maxpage,
    ranklist: places.map(rankID => ({ rankID, rankData: at(rankID) })),
    playerrank,
    self: rankRoleOf(asker),
    selfscore: everyone.find(({ roles }) => roles.includes(asker))?.score ?? 0,
    ...(playerrank
      ? { playerdata: at(playerrank) }
      : all.length && { lastplayerrank: all.length, lastplayerdata: at(all.length) }),
  }
}

export const hallOfFame = shared('hallOfFame', (): Record<number, Hall> => ({}))

/** Puts the first of a list into the hall of fame as they are now, in place of those who were there. */
export function enshrine(world: World, list: RankList, time = now()): void {
  const first = ranking(world, list).slice(0, HALL_PLACES)
  const playerMap = Object.fromEntries(first.map((each, at) => [at + 1, dataOf(each, first)]))
  hallOfFame(world)[list.rankType] = { time, playerMap }
}

function dataOf({ details, ...standing }: Standing, all: readonly Standing[]): RankData {
  const { roles, teams, ...figures } = { ...standing, ...details?.() }
  const realrank = placeOf(all, figures.score)
  if (figures.sociaty) return { ...figures, realrank }
  const players = roles.map((role, at) => ({ ...rankRoleOf(role), ...teamFields(teams?.[at]) }))
  return {
    ...figures,
    realrank,
    role: players[0],
    coopRankDataArray: players.length > 1 ? players : undefined,
  }
}

const teamFields = (team: RankedTeam | undefined): Partial<Pick<RankRole, 'heros' | 'gems'>> =>
  team
    ? {
        heros: team.heroes.map(({ id, level, skinGroup = 0 }) => ({
          heroid: id,
          herolevel: level,
          heroskingroupid: skinGroup,
          itemheroattrtotallevel: 0,
        })),
        gems: team.gem ? [{ gemId: team.gem.gemID, gemLevel: team.gem.level, gemStar: team.gem.star }] : [],
      }
    : {}

function skillsOf(role: Role, heroId: number | undefined) {
  const stacks = stacksOf(role).filter(({ id }) => id === heroId)
  const skills = recordsOf(role, stacks)[0]?.itemInfoData?.itemHeroInfoData?.values[0]?.itemHeroSkillInfo
  return skills && Object.fromEntries(skills.keys.map((id, at) => [id, skills.values[at]]))
}

function rankRoleOf(role: Role): RankRole {
  const {
    showID,
    level = 1,
    sex = 0,
    headID = 0,
    headUrl = '',
    headFrameID = 0,
    sociatyName = '',
    ...more
  } = profileOf(role)
  const outfit = more.fashionShow?.values[0]?.fashionShowIndex
  return {
    id: role.id,
    roleid: Number(showID),
    nickname: role.name,
    level,
    sex,
    headid: headID,
    headurl: headUrl,
    headframeid: headFrameID,
    sociatyname: sociatyName,
    heros: (more.heros?.values ?? []).map(hero => ({
      heroid: hero.heroID ?? 0,
      herolevel: hero.heroLevel ?? 1,
      heroskingroupid: hero.heroSkinGroupID ?? 0,
      itemheroskillinfo: skillsOf(role, hero.heroID),
      itemheroattrtotallevel: sumOf(hero.itemHeroAttrLevelUpInfo?.values ?? [], each => each.level ?? 0),
    })),
    gems: (more.gems?.values ?? []).map(gem => ({
      gemId: gem.gemID ?? 0,
      gemLevel: gem.level ?? 1,
      gemStar: gem.star ?? 0,
    })),
    fashionshow: Object.fromEntries(
      (outfit?.keys ?? []).map(part => [part, { fashionshowid: outfit?.getObj(part)?.fashionID ?? 0 }]),
    ),
  }
}
