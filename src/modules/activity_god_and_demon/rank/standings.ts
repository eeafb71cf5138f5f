/*
 * Brings three rankings into one form: the rows of a page, the player's own row, and the page
 * numbers. Players and guilds arrive from the rank service page by page; each of the two functions
 * supplies a way to read an entry and a row for the case of no place, and fromService puts them
 * together. Members arrive as a whole list, so their places and pages are worked out here. Nothing
 * is stored: the same input may be converted at every draw.
 */
import { curShowEquipmentByHashMap, type Outfit } from '@/modules/game_role_closet/dress'
import { isMe, rankedOutfit, rankedPlayer } from '@/modules/game_setting/panel_rank/rankedPlayer'
import type { RankData, RankPage } from '@/modules/game_setting/panel_rank/vos/rankList'
import { VOUnionControl } from '@/modules/game_union/vo/VOUnionControl'
import { ownPlayer } from '@/modules/leagues/showPodium'
import { MeControl } from '@/modules/me_data/MeControl'
import { pageOf } from '@/modules/panels/pages'
import type { ShownPlayer } from '@/modules/panels/players'
import type {
  PTCL_S_Activity_GodVsDemon_SociatyPlayerRank,
  PTCL_T_Activity_GodVsDemon_Data,
} from '@/modules/protocol/activity'
import { placeAmong } from '@/utils/placeAmong'
import { sumOf } from '@/utils/sumOf'

// The three rankings of gods and demons, in the one form that their page shows.

const MEMBERS_A_PAGE = 10

/** A player; or a guild, with its flag, and its president as the player. */
export interface VoGodVsDemonRankData {
  /** 0: not ranked. */
  readonly rankID: number
  readonly score: number
  readonly player: ShownPlayer
  /**
   * Set for ranked players and members; guilds and the unranked own row go without.
   */
  readonly outfit?: Outfit
  readonly isOwn: boolean
  /**
   * Its presence marks a guild, even when it is 0.
   */
  readonly flag?: number
  /**
   * Set in the members' ranking alone.
   */
  readonly battleTimes?: number
}

export interface Standings {
  readonly rows: readonly VoGodVsDemonRankData[]
  /**
   * Filled in even without a place, so that the page can show it whenever there are standings.
   */
  readonly own: VoGodVsDemonRankData
  readonly page: number
  readonly pages: number
}

/**
 * Built from the event's record: 120 points for the gods and 80 for the demons give 200.
 */
const unranked = ({
  godScore,
  demonScore,
  sociatyName,
}: PTCL_T_Activity_GodVsDemon_Data): VoGodVsDemonRankData => ({
  rankID: 0,
  score: godScore + demonScore,
  player: { ...ownPlayer(), sociatyName },
  isOwn: true,
})

/** The own points stand beside the guild that they count for, whichever the player is in by now. */
export function ofPlayers(reply: RankPage, record: PTCL_T_Activity_GodVsDemon_Data): Standings {
  // Every entry of this ranking must carry a role, which is relied on without a check.
  const rowOf = ({ realrank, score, role }: RankData) => {
    const isOwn = isMe(role!)
    const player = rankedPlayer(role!)
    return {
      rankID: realrank,
      score,
      player: isOwn ? { ...player, sociatyName: record.sociatyName } : player,
      outfit: rankedOutfit(role!),
      isOwn,
    }
  }
  return fromService(reply, rowOf, unranked(record))
}

/** The own guild's score is known without a place too, once its members' ranking was seen. */
export function ofGuilds(
  reply: RankPage,
  record: PTCL_T_Activity_GodVsDemon_Data,
  members?: PTCL_S_Activity_GodVsDemon_SociatyPlayerRank,
): Standings {
  // Here each entry must carry its guild instead.
  const rowOf = ({ realrank, score, sociaty }: RankData) => {
    const { sociatyid, sociatyname, sociatyflag, presidentname, presidentsex } = sociaty!
    const player = { nickName: presidentname, sex: presidentsex, sociatyName: sociatyname, headID: 0 }
    // The own guild is the one in the event's record, which need not be the player's present one.
    return { rankID: realrank, score, player, flag: sociatyflag, isOwn: sociatyid === record.sociatyID }
  }
  const { sociatyID, sociatyFlag } = VOUnionControl.getInstance().sociatySynData
  const player = {
    nickName: record.presidentName,
    sex: record.presidentSex,
    sociatyName: record.sociatyName,
    headID: 0,
  }
  // Just the present guild's flag is at hand. If the record names guild 5 and the player is now in
  // 8, the row gets 0 and not the flag of 8.
  const flag = sociatyID === record.sociatyID ? sociatyFlag : 0
  // Without the members' reply the sum is 0.
  const score = sumOf(members?.rankList ?? [], member => member.score)
  return fromService(reply, rowOf, { rankID: 0, score, player, flag, isOwn: true })
}

/**
 * An own entry in the reply wins over the row prepared for the case of no place.
 */
const fromService = (
  reply: RankPage,
  rowOf: (entry: RankData) => VoGodVsDemonRankData,
  withoutPlace: VoGodVsDemonRankData,
): Standings => ({
  rows: reply.ranklist.map(({ rankData }) => rowOf(rankData)),
  own: reply.playerdata ? rowOf(reply.playerdata) : withoutPlace,
  page: reply.page,
  pages: reply.maxpage,
})

/** They come in one piece, in their order. */
export function ofMembers(
  { rankList, sociatyName }: PTCL_S_Activity_GodVsDemon_SociatyPlayerRank,
  record: PTCL_T_Activity_GodVsDemon_Data,
  wantedPage: number,
): Standings {
  // Places are worked out among all the scores before the list is cut, so page 2 does not begin at
  // 1 again.
  const scores = rankList.map(({ score }) => score)
  const all = rankList.map(member => {
    // Role ids are compared by their own method, not with ===.
    const isOwn = member.roleID.equal(MeControl.getInstance().voRole.roleId)
    const player = { ...member, sociatyName, roleID: isOwn ? undefined : member.roleID }
    const outfit = curShowEquipmentByHashMap(member.fashionShow.getObj(0), member.sex)
    const rankID = placeAmong(scores, member.score)
    return { rankID, score: member.score, battleTimes: member.battleTimes, player, outfit, isOwn }
  })
  // 23 members make 3 pages, the last with 3 rows. The page returned here is the one reported, not
  // the wanted one.
  const { records: rows, page, pages } = pageOf(all, wantedPage, MEMBERS_A_PAGE)
  // Searched in the whole list, so the own row is found whichever page is open. A player who is
  // not in it gets 0 battles, which the page then shows as a count.
  return { rows, page, pages, own: all.find(({ isOwn }) => isOwn) ?? { ...unranked(record), battleTimes: 0 } }
}
