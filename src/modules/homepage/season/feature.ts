/*
 * Wires the season into the rest of the game: server messages, match setup, task filtering, the
 * home strip and two pop-ups. Login and later syncs go through the same store update, and the
 * store's SEASON_CHANGE is listed for the strip. The two panels are loaded only when their pop-up
 * opens. `plugIn` registers all of this and expects to run once.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { UI_ItemHomeSeasonGrade } from '@/guicode/viewuicode/game_homepage'
import { FightType } from '@/modules/battle/base/fightTypes'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed } from '@/modules/panels/replies'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveRole } from '@/modules/protocol/role'
import { RecieveTask } from '@/modules/protocol/task'
import { taskHooks } from '@/modules/task/taskHooks'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { HomePageSeasonGradeControl } from '../HomePageSeasonGradeControl'
import { PopSceneControl } from '../PopSceneControl'
import { PopType } from '../PopType'
import { HomePageControl } from '../panel_homepage/HomePageControl'
import { ServiceSeasonControl } from '../vos/ServiceSeasonControl'
import { VOSeasonChallengeControl } from '../vos/VOSeasonChallengeControl'
import { VOSeasonControl } from '../vos/VOSeasonControl'
import { hasNewStatue } from './gradeChange'
import { seasonScenes } from './scenes'
import { seasonBuffsOfMatch } from './seasonBuffs'
import { fetchSeason } from './seasonWays'

const openInfo = panelOnDemand(() => import('../panel_seasonInfo/SeasonInfoControl'), 'SeasonInfoControl')
const openStatue = panelOnDemand(
  () => import('../panel_statueChange/StatueChangeControl'),
  'StatueChangeControl',
)
const store = VOSeasonControl.getInstance

export function plugIn(): void {
  const service = ServiceSeasonControl.getInstance()
  // Passed as a function, so callers get the season of the moment even after it changes.
  game.season = () => store().getCurSeasonID()
  // At once: on a slow device home opens within the same frame.
  MeControl.getInstance().on('ROLE_SYNCED', store(), store().skipFirstWelcome)
  MeControl.getInstance().on('RESORCE_CHANGE', store(), (index?: number) => {
    // Stops depend on the score and the season's best score, so a change of another resource
    // doesn't recompute them.
    if (index === Attr.ROLE_ATTR_SCORE || index === Attr.ROLE_ATTR_MAX_SEASON_SCORE)
      store().updateAllVOItemSeasonPrize()
  })
  // Called for each setup, so a cooperation match gets the buffs that hold then.
  matchHooks.setup[FightType.cooperation] = () => ({ sceneBuffs: seasonBuffsOfMatch() })
  // Holds back the challenge's own tasks while it is closed. Without table data the answer is
  // false, and no task is withheld.
  taskHooks.withholds.push(({ id }) => {
    const { isOpen, tableData } = VOSeasonChallengeControl.getInstance()
    return !isOpen && !!tableData?.tasks.includes(id)
  })
  addToHome()
  HomeControl.getInstance().on('EVENT_ARRIVED', store(), fetchSeason)

  RecieveLogin.handle({ __sc__p_role_synroledata: ({ season }) => store().updateServerData(season) })
  RecieveRole.handle({
    // The flag tells the shared handler which prize was claimed: true for the season's, false for
    // the lasting one.
    __sc__p_role_synseasondata: message => store().updateServerData(message),
    __sc__p_role_seasonreceivescoreprize: reply => service.receiveSeasonScorePrize(reply, true),
    __sc__p_role_seasonreceiveforeverscoreprize: reply => service.receiveSeasonScorePrize(reply, false),
  })
  RecieveTask.handle({ __sc__p_role_seasonchallengetaskreset: confirmed() })
}

function addToHome(): void {
  // Exists only after `init`, which `update` relies on.
  let strip: HomePageSeasonGradeControl
  HomePageControl.getInstance().addPart('counters', {
    view: UI_ItemHomeSeasonGrade,
    changes: [
      [store(), 'SEASON_CHANGE'],
      [game.taskEvents, 'TASK_CHANGE'],
    ],
    init(view) {
      strip = new HomePageSeasonGradeControl(view)
    },
    update() {
      // While the guide holds the strip, a change is skipped and not queued. The next update after
      // that reads the current data.
      if (!game.guide.holdsSeasonStrip()) strip.updateData()
    },
    hasPrize: () => store().untaken.length > 0 || VOSeasonChallengeControl.getInstance().hasPrize,
  })
  PopSceneControl.getInstance().add(PopType.statueChange, {
    scene: seasonScenes.statueChange,
    isDue: hasNewStatue,
    open: openStatue,
  })
  PopSceneControl.getInstance().add(PopType.seasonInfo, {
    scene: seasonScenes.info,
    // Due once the guide is over and the season's end is neither 0 nor the one stored at the last
    // welcome. With 500 stored, an end of 500 is not due but 900 is. `SeasonInfoControl` stores
    // the end when it hides.
    isDue: () =>
      store().isGuideOver() && ![0, game.clientData(ClientSlot.seasonWelcomed)].includes(store().endOfSeason),
    open: openInfo,
  })
}
