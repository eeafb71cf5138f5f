/*
 * Offers the panels of single hosts and channels as entrances on the home page, as pop-ups, or as
 * both. Everything is registered once, in every host, and conditions that are asked again later
 * decide what really appears. Those conditions combine the host, the state of a task and what the
 * client remembers: a mark for the day, a stored answer or a flag per role. The panels themselves
 * are loaded when first opened.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { browser } from '@/engine/browser'
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { perRole } from '@/modules/gamestate/perRole'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { PopSceneControl } from '@/modules/homepage/PopSceneControl'
import { PopType } from '@/modules/homepage/PopType'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { Enum_ONOFF_ID } from '@/modules/protocol/data/enum/role'
import { TaskState } from '@/modules/task/taskKinds'
import { duePrizesIn, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { markSeenToday, wasSeenToday } from '@/modules/utils/seenToday'
import { clubTasks, count, hasShortcuts, taskOf } from './channelState'
import { ChannelTask } from './channelTasks'
import { channelScenes } from './scenes'

const openClub = panelOnDemand(() => import('./GameClubMainControl'), 'GameClubMainControl')
const openCommunity = panelOnDemand(() => import('./TapCommunityControl'), 'TapCommunityControl')
const openDesktop = panelOnDemand(() => import('./QuickAddDesktopControl'), 'QuickAddDesktopControl')
const openRating = panelOnDemand(() => import('./FiveStarRatingControl'), 'FiveStarRatingControl')

/**
 * Compared with the platform number that the page reports, inside the app only.
 */
const TAP_TAP = 4

/** Panels that only one host or channel has. */
export function plugIn(): void {
  offerClub()
  offerCommunity()
  offerDesktop()
  offerRating()
}

const duePrizesOf = (showType: number) => VOTaskControl.getInstance().duePrizesOf(showType)
/**
 * What makes an entrance check itself again. It names task changes only; a condition that rests on
 * anything else needs a refresh by hand, as the rating and club panels do.
 */
const taskChanges = () => [[VOTaskControl.getInstance(), 'TASK_CHANGE']] as const

function offerClub(): void {
  AreaButtonsControl.getInstance().add(EntranceId.gameClub, {
    open: openClub,
    wanted: () => PageGlobals.isWxGame() || browser.onAlipayMiniGame,
    prizes: () => duePrizesIn(Object.values(clubTasks()).flat()),
    // Lit until the club has been opened today; the panel sets the mark and refreshes this.
    redPoint: () => !wasSeenToday(ClientSlot.gameClubSeen),
    changes: taskChanges(),
  })
}

/**
 * The pop-up needs the app on this platform, the server's switch turned on and a day on which it
 * has not been shown yet.
 */
function offerCommunity(): void {
  const isSwitchedOn = (): boolean =>
    !!MeControl.getInstance().gmOnOffMap.getObj(Enum_ONOFF_ID.ONOFF_ID_TAP_COMMUNITY)
  const isTapTap = (): boolean => browser.isConchApp && PageGlobals.get__platform_weiduan() === TAP_TAP
  PopSceneControl.getInstance().add(PopType.community, {
    scene: channelScenes.community,
    isDue: () => isTapTap() && isSwitchedOn() && !wasSeenToday(ClientSlot.communitySeen),
    open() {
      // Marked before the panel is loaded, so it is offered once a day even if the loading fails.
      markSeenToday(ClientSlot.communitySeen)
      openCommunity()
    },
  })
}

const countShortcut = (): void => count(taskOf(ChannelTask.desktop))

function offerDesktop(): void {
  // Remembers per role that the pop-up has been shown. The same object serves as the listener's
  // owner below.
  const visit = perRole(() => ({ m_isOpenQuickAddDesktop: false }))
  // Undefined where the host has no shortcuts or the role has no such task. It then equals no task
  // state, which turns off the entrance, the pop-up and the check on the home page together.
  const state = (): number | undefined => (hasShortcuts() ? taskOf(ChannelTask.desktop)?.state : undefined)
  const open = (): void => openDesktop()
  // The page calls this once the shortcut has been added, which is what moves the task on.
  tellPage({ addShortcutSuccessCallback: countShortcut })
  HomePageControl.getInstance().on('EVENT_SHOW', visit, () => {
    if (state() !== TaskState.open) return
    // The detection is started before its result is read, and only for a task that is still open.
    PageGlobals.detectionAPKShortcutInstallStatus()
    // Another role of this phone may have added it. The host would not do so twice.
    if (PageGlobals.isSaveAPKShortcut()) countShortcut()
  })
  AreaButtonsControl.getInstance().add(EntranceId.addToDesktop, {
    open,
    // An open task leads to adding the shortcut, a finished one to its reward. Once the reward is
    // taken the entrance goes.
    wanted: () => state() === TaskState.open || state() === TaskState.finished,
    prizes: () => duePrizesOf(ChannelTask.desktop),
    changes: taskChanges(),
  })
  PopSceneControl.getInstance().add(PopType.addToDesktop, {
    scene: channelScenes.desktop,
    // Stricter than the entrance: a finished task, a second time for the same role or a shortcut
    // that already exists brings no pop-up, though the entrance may still be there.
    isDue: () =>
      state() === TaskState.open && !visit.m_isOpenQuickAddDesktop && !PageGlobals.isSaveAPKShortcut(),
    open() {
      // Set on opening, not on success, so a player who closes the panel is not asked again.
      visit.m_isOpenQuickAddDesktop = true
      open()
    },
  })
}

/** Only the iOS app can open its store's rating. A reward that was earned stays within reach. */
function offerRating(): void {
  const isEarned = (): boolean => taskOf(ChannelTask.rating)?.state === TaskState.finished
  AreaButtonsControl.getInstance().add(EntranceId.rating, {
    open: openRating,
    // An answer hides the entrance unless the task is finished. Someone who declines loses it at
    // once; someone who rates keeps it from the moment the task is finished until the reward is
    // taken.
    wanted: () =>
      browser.isConchApp &&
      PageGlobals.isOnIOS() &&
      (!game.clientData(ClientSlot.ratingAnswered) || isEarned()),
    prizes: () => duePrizesOf(ChannelTask.rating),
    changes: taskChanges(),
  })
}
