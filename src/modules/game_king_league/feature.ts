import { onDemand, panelOnDemand } from '@/common/subloading/onDemand'
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import { FightType } from '@/modules/battle/base/fightTypes'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { fact } from '@/modules/playassemble/factIcons'
import { addStandingMode, type ModeCard, standingModes } from '@/modules/playassemble/modes'
import { VOPlayAssemble } from '@/modules/playassemble/VOPlayAssemble'
import { RecieveKingsLeague } from '@/modules/protocol/kingsleague'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { DAN_TASKS, LeagueMode, LeagueState, RankType } from './leagueKinds'
import { danName, datesOf, hoursOf } from './leagueTexts'
import { VOKingLeagueControl } from './vos/VOKingLeagueControl'
import { VOKingleagueShopControl } from './vos/VOKingleagueShopControl'

const withPages = onDemand(() => import('./pages'))
const openDans = panelOnDemand(
  () => import('./dan_info/KingLeagueDanInfoControl'),
  'KingLeagueDanInfoControl',
)

const store = VOKingLeagueControl.getInstance

function card(): ModeCard {
  const { serverData, tabledata: row, ownPage, receiveReward, hasDanPrize } = store()
  return {
    title: word('kings_league_name'),
    picture: '__dynamics/mode_card_king.png',
    hours: row && hoursOf(row),
    dates: row && datesOf(row),
    facts: [fact('rank', ownPage?.myRank || '-'), fact('score', danName(serverData.seasonLevel))],
    redPoint: receiveReward || hasDanPrize,
  }
}

/** These replies spell their code in their own way. */
const spelt =
  <Reply extends { errrocode: number }>(handle: (reply: Reply & { errorcode: number }) => void) =>
  (reply: Reply): void =>
    handle({ ...reply, errorcode: reply.errrocode })

export function plugIn(): void {
  matchHooks.params[TypeMatching.MATCH_TYPE_KINGS_LEAGUE] = () => [
    store().leagueId,
    store().serverData.seasonLevel,
  ]
  matchHooks.heroes[TypeMatching.MATCH_TYPE_KINGS_LEAGUE] = () =>
    store().tabledata?.mode === LeagueMode.allStars ? store().serverData.heroMap.values : undefined
  matchHooks.setup[FightType.kingsLeague] = () => {
    const match = VOGameMatchControl.getInstance()
    if (match.isReconnectBattle) store().restoreScorelevel(match.getMatchParams()[1])
    withPages(({ expectKingLeague }) => expectKingLeague())
    return {}
  }
  addStandingMode(EntryGroup.kingLeague, {
    isOpen: () => store().checkEnterBtnOpen(),
    card,
    enter: () => withPages(({ openKingLeague }) => openKingLeague()),
    help: () => withPages(({ openLeagueRules }) => openLeagueRules(store().battleMode)),
    sync() {
      if (store().state !== LeagueState.running) return
      store().requestGetKingLeagueData()
      store().requestGetPlayerRankInfo(1, RankType.world, true)
    },
    changes: [
      [store(), 'KING_LEAGUE_CHANGE'],
      [VOTaskControl.getInstance(), 'TASK_CHANGE'],
    ],
  })
  prizePlaces.push(
    {
      prizes: () => (store().checkEnterBtnOpen() ? store().dueWinPrizes : []),
      open: () => void VOPlayAssemble.getInstance().leadInto(standingModes.get(EntryGroup.kingLeague)!),
    },
    {
      prizes: () => (store().checkEnterBtnOpen() ? VOTaskControl.getInstance().duePrizesOf(DAN_TASKS) : []),
      open: openDans,
    },
  )

  RecieveKingsLeague.handle({
    __sc__p_kingsleague_logindata: login => store().receiveKingLeagueLoginData(login),
    __sc__p_kingsleague_sendstate: ({ state }) => store().receiveKingsLeagueSendState(state),
    __sc__p_kingsleague_getkingsleaguedata: data => store().receiveGetKingLeagueData(data),
    __sc__p_kingsleague_gethistorydata: reply => store().receiveGetKingLeagueHistoryData(reply),
    __sc__p_kingsleague_getplayerrankinfo: reply => store().receiveGetPlayerRankInfo(reply),
    __sc__p_kingsleague_receivewinprize: spelt(rewarded()),
    __sc__p_kingsleague_resetdata: spelt(confirmed()),
    __sc__p_kingsleague_uphero: spelt(confirmed()),
    __sc__p_kingsleague_uplegendgem: spelt(confirmed()),
    __sc__p_kingsleague_onexchangeprize: rewarded(),
    __sc__p_kingsleague_synconexchangedata: reply =>
      VOKingleagueShopControl.getInstance().receiveGetKingsLeagueExchangeData(reply),
  })
}
