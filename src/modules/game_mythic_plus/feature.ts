/*
 * Connects the mode to the rest of the game: the home page, the way back after battle, matches and
 * rooms, chat, recharges and server replies. plugIn has to run once to register it all. The hooks
 * keep no data of their own; they ask the shared store whenever they are called. Server replies
 * mostly end in events on that store, which panels can listen to, or in a reward display.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { timer } from '@/engine/Timer'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { UI_ButtonHomeMythic } from '@/guicode/viewuicode/game_homepage'
import { ask } from '@/modules/alert/ask'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Camp } from '@/modules/battle/base/kinds'
import { chatHooks } from '@/modules/chat/chatHooks'
import { secondsToNextPower } from '@/modules/game_breaktrough/power'
import { showRewards } from '@/modules/gameItems/showRewards'
import { matchHooks } from '@/modules/gameMatch/matchHooks'
import { roomHooks } from '@/modules/gameMatch/panel_room/roomHooks'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { hint } from '@/modules/hint/hint'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab, waysBack } from '@/modules/home/homeTabs'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveRole } from '@/modules/protocol/role'
import { RechargeResultControl } from '@/modules/recharge/RechargeResultControl'
import { go } from '@/modules/utils/go'
import { MythicPlusUtils } from '@/modules/utils/pve'
import type { RechargeTableData } from '@/staticdata/shop'
import { Int64 } from '@/utils/Int64'
import { TimeUtils } from '@/utils/TimeUtils'
import { NO_KEY_TEAM, TOO_WEAK, Treasure } from './mythicRules'
import { lookOfKey, VOMythicPlusControl } from './vos/VOMythicPlusControl'

const openRoom = panelOnDemand(
  () => import('@/modules/gameMatch/panel_room/CreateMythicPlusRoomControl'),
  'CreateMythicPlusRoomControl',
)
/**
 * Holds the getter and not the instance, so it is called as store() wherever it is used.
 */
const store = VOMythicPlusControl.getInstance
const matchKey = () => VOGameMatchControl.getInstance().getMythicPlusKeyData(Camp.own)

/**
 * Needs synced data, as it reads mythicPlusData without a check; the timer below tests for that
 * before it calls. With 3 of 5 power the text is 3/5, and at 0 it is the time to the next point.
 */
function showEntrance(button: UI_ButtonHomeMythic): void {
  const { currKey, keyLevel } = store().mythicPlusData!
  const power = MeControl.getInstance().voRole.roguelikePower
  button.m_loader_key.url = lookOfKey(currKey, keyLevel).icon
  button.m_txt_level.text = keyLevel
  button.m_progress.max = store().powerLimit
  button.m_progress.value = power
  button.m_progress.title = ''
  button.m_txt_power.text =
    power > 0 ? `${power}/${store().powerLimit}` : TimeUtils.formater(secondsToNextPower(), 'mm:ss')
}

function hasPrize(): boolean {
  const { dueTreasures, dueCardPrizes } = store().mythicPlusData!
  // Where the mode's prizes are hidden, they come by mail.
  if (PageGlobals.getIOSShieldingRecharge()) return false
  return dueTreasures.length + dueCardPrizes.length > 0 || store().hasPassPrize
}

function plugIntoHome(): void {
  const page = HomePageControl.getInstance()
  // Opens the mode only if it may be entered. The home button goes through here too, so there is
  // one place for the check.
  go.mythicPlus = () => {
    if (store().checkCanEnter(true)) store().open()
  }
  page.addPart('counters', {
    view: UI_ButtonHomeMythic,
    order: 2,
    wanted: () => store().checkCanEnter(),
    init(button) {
      button.onClick(button, () => go.mythicPlus())
      // Runs each second because the text can be a countdown. It does nothing while the page is
      // off stage, the button is hidden or the data haven't come.
      timer.loop(
        1000,
        button,
        () => page.isOnStage && button.visible && store().mythicPlusData && showEntrance(button),
      )
    },
    update: showEntrance,
    hasPrize,
    changes: [[store(), 'MYTHIC_CHANGE']],
  })
  // Returns whether it has led the player back. isAutoOpen is tested first, so the home tab isn't
  // switched for someone who didn't come from this mode, and the panel opens only after the switch
  // has worked.
  waysBack.mythicPlus = () => {
    if (!store().role.isAutoOpen || !HomeControl.getInstance().setHomeButtonIndex(HomeTab.home)) return false
    store().open()
    return true
  }
  // Also if the guild's page, from which the battle was begun, came first.
  HomeControl.getInstance().on('EVENT_ARRIVED', store(), () => {
    store().role.isAutoOpen = false
  })
}

function plugIntoMatches(): void {
  // The defaults are worked out at each call, and the level follows the given key. Without a key
  // both fall back to 0.
  const rowOf = (key = matchKey(), level = key?.keyLevel ?? 0) =>
    MythicPlusUtils.getKeyInfoByLevel(key?.keyID ?? 0, level)
  matchHooks.setup[FightType.mythicPlus] = () => {
    // The second row is the same key at level 1, the base that the hardness is measured against.
    const [key, row, first] = [matchKey(), rowOf(), rowOf(matchKey(), 1)]
    if (!key || !row || !first) return {}
    const { keyID, keyLevel, weekBuffID } = key
    // A ratio: if the row's value is 3000 and that of level 1 is 1000, the hardness is 3. At level
    // 1 it is 1.
    const hardness = row.campaignFigthValue / first.campaignFigthValue
    return {
      campaignId: row.campaignID,
      mythicKey: { keyID, keyLevel },
      mythicMap: keyID,
      sceneBuffs: [weekBuffID],
      hardness,
    }
  }
  roomHooks.modes[FightType.mythicPlus] = {
    openCreate: openRoom,
    closesAt: () => store().mythicPlusData?.restsAt,
    joinParams: () => [0],
    isPlayable: () => store().checkCanEnter(),
    // Without a room this is the text of an empty object, so the receiver can still parse it.
    extra: () => JSON.stringify(store().role.room ?? {}),
    mayJoin([, power, key, level]) {
      // Someone already in a room gets the hint and is refused; the && chain stops there, so the
      // entry and match checks aren't run as well.
      if (store().role.room) hint('join_room_fight_fail_tip')
      return (
        !store().role.room && store().checkCanEnter(true) && store().checkCanMatch(key, level, power, true)
      )
    },
    warnGuest([, , key], join) {
      // Who types the room's number has not been asked for it yet.
      if (!store().hasStamina()) return
      // A guest's run can lock their team too, so they confirm first; join is then called from the
      // dialog. If nothing would be locked it is called at once.
      if (store().wouldLockTeam(key)) ask(word('mythic_guest_lock'), 'join', join)
      else join()
    },
    refusals: {
      [TOO_WEAK]: 'mythic_plus_join_room_error_2202',
      [NO_KEY_TEAM]: 'mythic_guest_no_team',
    },
  }
  // Before the first sync the key falls back to 0, so the field is still filled.
  chatHooks.roomFields[FightType.mythicPlus] = () => ({
    fightPower: Int64.of(store().getFightValue(store().mythicPlusData?.currKey ?? 0)),
  })
}

/** What comes on top for whoever has both paid tracks of the season pass. The server has given it by now. */
function showBonusForBoth({ id }: RechargeTableData): void {
  const { passData, seasonTableData: season } = store().mythicPlusData ?? {}
  // The event also reports other purchases, so the id is compared with the season's two tracks.
  // Without a season the result is falsy and nothing is shown.
  const isTrack = season && [season.recharge1, season.recharge2].includes(id)
  // Both flags must be set, so buying the first track shows nothing and buying the second shows
  // the bonus.
  if (isTrack && passData?.stage1Recharged && passData.stage2Recharged) showRewards(season.allAwardItemUp)
}

export function plugIn(): void {
  plugIntoHome()
  plugIntoMatches()
  RechargeResultControl.getInstance().on('EVENT_PAID', store(), showBonusForBoth)

  RecieveRole.handle({
    __sc__p_role_mysticrealmsync: data => store().receiveSync(data),
    __sc__p_role_mysticrealmuphero: confirmed(() => {
      // The event tells listeners that the server has accepted the team; it isn't raised when the
      // request is sent.
      store().event('TEAMS_SAVED')
      hint('mythic_plus_battle_array_success_hero')
    }, 'Enum_ROLE_CLIENT_ENUM.P_Role_MysticRealmUpHero errorcode = '),
    __sc__p_role_mysticrealmupgem: confirmed(
      () => store().event('GEM_SAVED'),
      'Enum_ROLE_CLIENT_ENUM.P_Role_MysticRealmUpGem errorcode = ',
    ),
    __sc__p_role_mysticrealmunlockteam: confirmed(),
    __sc__p_role_mysticrealmkeytrans: confirmed(() => store().event('KEY_CHANGED')),
    __sc__p_role_mysticrealmreceivepassprize: rewarded(),
    __sc__p_role_mysticrealmrefreshlastweekprize: confirmed(),
    // The new data have come before, and hold the prize that was chosen.
    __sc__p_role_mysticrealmconfirmlastweekprize: confirmed(({ context }) =>
      showRewards(
        store().mythicPlusData?.lastWeekData[context.type === Treasure.max ? 'maxPrize' : 'minPrize'] ?? [],
      ),
    ),
    __sc__p_role_mysticrealmreceivelifecardprize: rewarded(),
    __sc__p_role_mysticrealmexchange: rewarded(),
  })
}
