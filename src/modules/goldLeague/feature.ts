import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import { TypeMatching } from '@/consts/TypeMatching'
import { timer } from '@/engine/Timer'
import { UI_ButtonHomeGoldLeague } from '@/guicode/viewuicode/game_homepage'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { FightType } from '@/modules/battle/base/fightTypes'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { isRefused, rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { Enum_ACTIVITY_TYPE } from '@/modules/protocol/data/enum/activity'
import { openGoldLeague } from './goldLeagueWays'
import { VOGoldLeagueControl } from './vos/VOGoldLeagueControl'

const LEAGUE_OVER = 2

const store = VOGoldLeagueControl.getInstance
const request = (activityID: number): void =>
  void SendActivity.__cs__p_activity_getgoldenleaguedata({ activityID })

function showEntrance(button: UI_ButtonHomeGoldLeague): void {
  const { isUnlocked, activityInfo, countdownWords } = store()
  const [to, time] = countdownWords
  button.c_enough_cup.pageIf('open', isUnlocked)
  button.m_txt_info.text = activityInfo?.m_activityTableData.param1 ?? ''
  button.m_txt_desc.text = to
  button.m_txt_time.text = time
}

function addEntrance(): void {
  const page = HomePageControl.getInstance()
  page.addPart('counters', {
    view: UI_ButtonHomeGoldLeague,
    order: 5,
    wanted: () => store().checkEnterBtnOpen(),
    init(button) {
      button.onClick(button, openGoldLeague)
      timer.loop(1000, button, () => page.isOnStage && button.visible && showEntrance(button))
    },
    update: showEntrance,
    hasPrize: () => store().duePrizes.length > 0,
    changes: [
      [store(), 'GOLD_LEAGUE_CHANGE'],
      [VOActivityControl.getInstance(), 'event_activity_change'],
    ],
  })
}

export function plugIn(): void {
  const activities = VOActivityControl.getInstance()
  addEntrance()
  matchHooks.params[TypeMatching.MATCH_TYPE_GOLD_LEAGUE] = () => {
    const { activityID, score } = store().getGoldLeagueServerData()
    return [activityID, score]
  }
  // Not before: the player may look at their teams, and then fight elsewhere.
  matchHooks.setup[FightType.goldLeague] = () => {
    store().m_showGoldenLeague = true
    return {}
  }

  activities.on('ACTIVITY_DUE', store(), ({ m_atyID, m_activityTableData }: VOActivityInfo) => {
    if (m_activityTableData.type === Enum_ACTIVITY_TYPE.ACTIVITY_TYPE_GOLDENLEAGUE) request(m_atyID)
  })
  activities.on('event_activity_change', store(), () => {
    if (store().getGoldLeagueLeftTime() <= 0) store().event('GOLD_LEAGUE_OVER')
  })
  HomeControl.getInstance().on('EVENT_ARRIVED', store(), () => {
    const isLed = store().m_showGoldenLeague && store().checkEnterBtnOpen()
    store().m_showGoldenLeague = false
    if (!isLed) return
    openGoldLeague()
    GameSubloadingControl.getInstance().coverWhileOpening()
  })

  const letFly = (): void => MeControl.getInstance().stopDelayRefreshData()
  RecieveActivity.handle({
    __sc__p_activity_getgoldenleaguedata(reply) {
      if (reply.error === LEAGUE_OVER) store().event('GOLD_LEAGUE_OVER')
      else if (!isRefused(reply)) store().updateGoldLeagueData(reply)
    },
    __sc__p_activity_receivegoldenleaguedayprize: rewarded({ first: letFly }),
    __sc__p_activity_receivegoldenleaguewinnumprize: rewarded({
      first: letFly,
      seen: () => store().event('STEP_TAKEN'),
    }),
  })
}
