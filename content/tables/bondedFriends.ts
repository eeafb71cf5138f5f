import { Invitation, InviteTasks } from '../../src/modules/deedfriend/deedKinds'
import { ShareImgTableData, ShareRankPrizeTableData } from '../../src/staticdata/events'
import { CSVDeedFriendTableData } from '../../src/staticdata/player'
import { bubbles } from '../chat'
import { chests } from '../chests'
import { drops } from '../drops'
import { emotes } from '../emotes'
import { Frame, portraits } from '../looks'
import { diamonds } from '../prizes'
import { item, rows } from '../rows'
import { settings } from '../settings'
import { share } from '../shares'
import { tasks } from '../tasks'

const HOST_RANKING_SHARE = 21
const counts = { deed: 'invited' } as const

/** Friends invited, and the looks that come with the diamonds. */
const GOALS = [
  [1, [emotes.sleep.id, bubbles[1].id]],
  [3, [portraits.fox[0], Frame.clover]],
  [5, [bubbles[3].id]],
  [10, [portraits.penguin[0]]],
] as const

export const [inviteTasks, invitePrizes] = tasks([
  ...GOALS.map(([finishCount, looks], order) => ({
    id: 824101 + order,
    showType: InviteTasks.list,
    order,
    counts,
    finishCount,
    info: 'deed_friend_aim' as const,
    prize: [diamonds(20 * finishCount), ...looks.map(id => item(id))],
  })),
  ...[1, 2, 3, 4].map(finishCount => ({
    id: 824110 + finishCount,
    showType: InviteTasks.box,
    order: finishCount,
    counts,
    finishCount,
    info: 'deed_friend_aim' as const,
    prize: [item(chests.royal.id)],
  })),
  {
    id: 824120,
    showType: InviteTasks.daily,
    counts: 'client',
    finishCount: 1,
    renews: 'daily',
    info: 'daily_invite_desc',
    prize: [diamonds(10)],
  },
])

export const joiningPrize = drops([{ id: settings.share_prize_id.value, sure: [diamonds(20)] }])

/** A friend's most trophies, and the diamonds that they bring. */
const MARKS = [
  [300, 20],
  [800, 40],
  [1500, 80],
  [2500, 150],
].map(([score, worth], at) => ({ id: 824131 + at, score, worth }))

export const rankPrizes = rows(
  ShareRankPrizeTableData,
  MARKS.map(({ id, score, worth }) => ({ id, conditionMaxScore: score, prize: [diamonds(worth)] })),
)

export const marks = rows(
  CSVDeedFriendTableData,
  MARKS.map(({ id, score }) => ({ id, value: score, dataId: id })),
)

export const shares = rows(
  ShareImgTableData,
  [Invitation.bond, HOST_RANKING_SHARE].map(id => share(id, 'invitation', 'share_title_invite')),
)
