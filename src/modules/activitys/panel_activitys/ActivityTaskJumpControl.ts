import { MONTH_SIGN_IN } from '@/modules/activity_month_sign/signKinds'
import { openSignIn } from '@/modules/game_setting/panel_everydaysignin/openSignIn'
import { VoEveryDaySignInControl } from '@/modules/game_setting/panel_everydaysignin/vo/VoEveryDaySignInControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { openMall } from '@/modules/mall/mallWays'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { ShareControl } from '@/modules/share/ShareControl'
import { openTasks } from '@/modules/task/openTasks'
import { go } from '@/modules/utils/go'
import type { TaskTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { hasRedPoint } from '../events'
import { taskJumpHooks as screens } from './taskJumpHooks'

interface Jump {
  /** The function that must be open. */
  readonly needs?: number
  readonly tab?: number
  readonly open?: () => void
}

const SHARE_ROW = 17
const BATTLE_TASKS = [13, 30, 40]
const GOLD_TASK = 26

const shop = (jumpID: number): Jump => ({ open: () => openMall(jumpID) })
const dailyTasks: Jump = { tab: HomeTab.home, open: () => openTasks(0) }
/** Nobody is sent to buy a chest while one at home could be opened. */
const chests: Jump = {
  open: () => (screens.hasChest?.() ? go.homeTab(HomeTab.home) : openMall(6)),
}
const heroes: Jump = { tab: HomeTab.heroes }
const PATROL = 1015
const patrol: Jump = { needs: PATROL, tab: HomeTab.patrol }
const match: Jump = { tab: HomeTab.home, open: () => screens.matchEntrance?.() }
const cooperation: Jump = { needs: 1017, tab: HomeTab.home, open: () => screens.cooperation?.() }

/** Where one can sign in now. The daily sign-in ends one day, that of the month doesn't. */
function signIn(): void {
  if (GameStateControl.getInstance().typeGameState !== GameState.home) return
  const daily = VoEveryDaySignInControl.getInstance()
  const isMonthsTurn = !daily.isEveryDaySignInRedPoint() && hasRedPoint(MONTH_SIGN_IN)
  if (daily.isOver || isMonthsTurn) go.activity(MONTH_SIGN_IN)
  else openSignIn()
}

const BY_TYPE: Readonly<Record<number, Jump | undefined>> = {
  3: dailyTasks,
  33: dailyTasks,
  4: { tab: HomeTab.home, open: () => openTasks(1) },
  6: chests,
  7: chests,
  32: chests,
  8: heroes,
  9: heroes,
  21: cooperation,
  25: { open: () => ShareControl.getInstance().shareMessageByID(undefined, SHARE_ROW, SHARE_ROW) },
  29: { needs: 1041, tab: HomeTab.home, open: () => screens.chat?.() },
  45: match,
  46: { needs: 1010, open: signIn },
  51: shop(8),
  52: patrol,
  69: patrol,
  70: patrol,
  53: { needs: 1037, tab: HomeTab.guild, open: () => screens.guildDonation?.() },
}

/** Tasks that count battles name their kind in `finishParam1`. */
const BY_BATTLE: Readonly<Record<number, Jump | undefined>> = {
  1: match,
  2: cooperation,
  103: { needs: 1001, tab: HomeTab.home, open: () => screens.roomMenu?.() },
}

/** Gold is found on patrol, and until that opens in battles. */
const forGold = (): Jump =>
  NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(PATROL) ? patrol : match

function jumpOf(task: TaskTableData): Jump | undefined {
  if (task.type === GOLD_TASK) return forGold()
  return BATTLE_TASKS.includes(task.type) ? BY_BATTLE[task.finishParam1] : BY_TYPE[task.type]
}

/** Leads from a task to where it is done. */
export class ActivityTaskJumpControl {
  static readonly getInstance = single(() => new ActivityTaskJumpControl())

  hasWay(task: TaskTableData): boolean {
    return !!jumpOf(task)
  }

  jumpToWay(task: TaskTableData): void {
    const { needs, tab, open } = jumpOf(task) ?? {}
    if (needs && !NewOpenFunctionControl.getInstance().checkIsOpenAndShowMsg(needs)) return
    if (tab) go.homeTab(tab, open)
    else open?.()
  }
}
