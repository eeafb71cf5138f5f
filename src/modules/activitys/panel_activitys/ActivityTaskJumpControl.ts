import { TypeMatching } from '@/consts/TypeMatching'
import { EventType } from '@/modules/activitys/EventType'
import { openChat } from '@/modules/chat/chatWays'
import { leadToFreeBattle } from '@/modules/cooperationActivity/freeBattle'
import { openSignIn } from '@/modules/game_setting/panel_everydaysignin/openSignIn'
import { VoEveryDaySignInControl } from '@/modules/game_setting/panel_everydaysignin/vo/VoEveryDaySignInControl'
import { openDonation } from '@/modules/game_union/guildWays'
import { VOUnionControl } from '@/modules/game_union/vo/VOUnionControl'
import { startCooperation } from '@/modules/gameMatch/cooperation/cooperationButton'
import { hasBattles } from '@/modules/gameMatch/cooperation/mayCooperate'
import { openSelectMatch } from '@/modules/gameMatch/panel_matching/selectWays'
import { openRoomMenu } from '@/modules/gameMatch/panel_room/roomWays'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { VOTimeLockBoxControl } from '@/modules/homepage/vos/VOTimeLockBoxControl'
import { openMall } from '@/modules/mall/mallWays'
import { ShelfId } from '@/modules/mall/ShelfId'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { NewOpenFunctionControl } from '@/modules/newopenfunction/NewOpenFunctionControl'
import { ShareControl } from '@/modules/share/ShareControl'
import { openTasks } from '@/modules/task/openTasks'
import { FRIEND_BATTLES, TaskType } from '@/modules/task/taskKinds'
import { go } from '@/modules/utils/go'
import type { TaskTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { hasRedPoint } from '../events'

interface Jump {
  /** The function that must be open. */
  readonly needs?: number
  readonly tab?: number
  readonly open?: () => void
}

const SHARE_ROW = 17
const BATTLE_TASKS = [TaskType.chosenBattles, 30, 40]

const dailyTasks: Jump = { tab: HomeTab.home, open: () => openTasks(0) }
/** Nobody is sent to buy a chest while one at home could be opened. */
const chests: Jump = {
  open: () =>
    VOTimeLockBoxControl.getInstance().hasChestToOpen ? go.homeTab(HomeTab.home) : openMall(ShelfId.chests),
}
const heroes: Jump = { tab: HomeTab.heroes }
const patrol: Jump = { needs: FunctionId.patrol, tab: HomeTab.patrol }
const match: Jump = { tab: HomeTab.home, open: () => openSelectMatch() }
const cooperation: Jump = { needs: FunctionId.cooperation, tab: HomeTab.home, open: cooperate }

/** The event's battles count too: nobody is sold another one while those wait. */
function cooperate(): void {
  if (hasBattles() || !leadToFreeBattle()) startCooperation()
}

/** Where one can sign in now. The daily sign-in ends one day, that of the month doesn't. */
function signIn(): void {
  if (GameStateControl.getInstance().typeGameState !== GameState.home) return
  const daily = VoEveryDaySignInControl.getInstance()
  const isMonthsTurn = !daily.isEveryDaySignInRedPoint() && hasRedPoint(EventType.monthSignIn)
  if (daily.isOver || isMonthsTurn) go.activity(EventType.monthSignIn)
  else openSignIn()
}

/** What has only a number stands in the tables of other servers. */
const BY_TYPE: Readonly<Record<number, Jump | undefined>> = {
  [TaskType.advert]: dailyTasks,
  [TaskType.dailyTasks]: dailyTasks,
  4: { tab: HomeTab.home, open: () => openTasks(1) },
  [TaskType.chests]: chests,
  [TaskType.newHeroes]: chests,
  [TaskType.chestsOnRoad]: chests,
  [TaskType.heroes]: heroes,
  9: heroes,
  [TaskType.cooperation]: cooperation,
  25: { open: () => ShareControl.getInstance().shareMessageByID(undefined, SHARE_ROW, SHARE_ROW) },
  [TaskType.chat]: { needs: FunctionId.chat, tab: HomeTab.home, open: () => openChat() },
  [TaskType.battles]: match,
  [TaskType.signIn]: { needs: FunctionId.signIn, open: signIn },
  [TaskType.money]: { open: () => openMall(ShelfId.diamonds) },
  52: patrol,
  69: patrol,
  70: patrol,
  [TaskType.donation]: {
    needs: FunctionId.guild,
    tab: HomeTab.guild,
    open: () => VOUnionControl.getInstance().isMember && openDonation(),
  },
}

/** Tasks that count battles name their kind in `finishParam1`. */
const BY_BATTLE: Readonly<Record<number, Jump | undefined>> = {
  1: match,
  2: cooperation,
  [FRIEND_BATTLES]: {
    needs: FunctionId.friendBattles,
    tab: HomeTab.home,
    open: () => openRoomMenu(TypeMatching.MATCH_TYPE_BATTLE),
  },
}

/** Gold is found on patrol, and until that opens in battles. */
const forGold = (): Jump =>
  NewOpenFunctionControl.getInstance().checkIsOpenBuildingOpenState(FunctionId.patrol) ? patrol : match

function jumpOf(task: TaskTableData): Jump | undefined {
  if (task.type === TaskType.gold) return forGold()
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
