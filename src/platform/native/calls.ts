/*
 * Puts on the page the functions by which the game asks something of the host app. A table maps a
 * function's arguments to one HostCall, and offerCalls publishes the entries whose systems include
 * the host's, adding those systems as `on`. Functions that need more, such as the system's name, a
 * page flag or the publisher's channel, are written out after the table.
 */
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { LogUtils } from '@/utils/LogUtils'
import { Channel } from './endpoints'
import { EVERYWHERE, type Host, type HostCall, PHONES, type System } from './Host'

const json = JSON.stringify
const ANDROID = ['android'] as const
/** Types of `sendInfoAboutGame`. */
const SAVE_ROLE = 5
/**
 * Channel quick gets no game info of this type.
 */
const LOADING = 6

/**
 * The loose parameters let an entry declare its own, so the compiler doesn't check what the page
 * passes.
 */
type Calls = Record<string, (...values: any[]) => HostCall>

/** The functions of the page that are no more than one call of the host, by the systems whose apps know it. */
const CALLS: readonly [on: readonly System[], calls: Calls][] = [
  [
    EVERYWHERE,
    {
      __pay: record => ({ method: 'pay', argument: json(record) }),
      __openVideoAD: () => ({ method: 'beginAd', filler: 'true' }),
      // Handed on as it comes, unlike the record of __pay, which becomes JSON here; the caller has
      // to bring the finished text.
      __sendAvailVideo: argument => ({ method: 'sendAvailVideo', argument }),
    },
  ],
  [
    PHONES,
    {
      __paySucessSendToApp: record => ({ method: 'paySucessSendToApp', argument: json(record) }),
      __requireRoom: () => ({ method: 'requireRoom', filler: 'true' }),

      __talkingToWechat: argument => ({ method: 'talkingToWechat', argument }),
      // An absent 玩家ID becomes an empty text, where String alone would give "undefined". An absent
      // 玩家名 drops roleName from the JSON altogether.
      __talkingToVk: (laber, map) => ({
        method: 'talkingToVk',
        argument: json({ roleStr: String(map.玩家ID ?? ''), roleName: map.玩家名, laber }),
      }),
      __sendLevel: (strId, score, maxScore) => ({
        method: 'sendLevel',
        argument: json({ strId, score, maxScore }),
      }),
      __sorbeReport: (laber, value1, value2) => ({
        method: 'sorbeReport',
        argument: json({ value1, value2, laber }),
      }),
      // The argument goes as text: 90 becomes "90".
      __sendTime: time => ({ method: 'sendTime', argument: String(time) }),
      __registerReport: argument => ({ method: 'registerReport', argument }),
      __levelUpReport: argument => ({ method: 'levelUpReport', argument }),

      __getBind: () => ({ method: 'getBind', filler: 'true' }),
      __bindAccount: argument => ({ method: 'bindAccount', argument }),
      __logout: () => ({ method: 'logout', filler: 'true' }),
      __exchangeAccount: () => ({ method: 'exchangeAccount', filler: 'str' }),
      __accountToInformal: () => ({ method: 'accountToInformal', filler: 'str' }),
      __authorizationApp: () => ({ method: 'authorizationApp', filler: 'yes' }),
      __PopUpSorbeFangChenMiPanel: () => ({ method: 'PopUpSorbeFangChenMiPanel', filler: 'yes' }),

      __activeJoinVoIPChat: room => ({ method: 'activeJoinVoIPChat', argument: json(room) }),
      __setVoIPChatMuteConfig: config => ({ method: 'setVoIPChatMuteConfig', argument: json(config) }),

      exitGame: () => ({ method: 'exitGame', filler: 'yes' }),
      __setClipboardData: argument => ({ method: 'copyStr', argument }),
    },
  ],
  [
    ['ios'],
    {
      __gotoAppStarRating: () => ({ method: 'gotoAppStarRating', filler: 'yes' }),
      __getLocationApp: () => ({ method: 'getLocationApp', filler: 'yes' }),
    },
  ],
  [
    ['android'],
    {
      __payDouyin: argument => ({ method: 'payDouyin', argument }),
      // The one entry of the table with neither argument nor filler.
      __exitGameApp: () => ({ method: 'exitGameApp' }),
      __jumpToURL: argument => ({ method: 'jumpToURL', argument }),
    },
  ],
]

/** What the game can ask of the host, as functions of the page. */
export function offerCalls(host: Host): void {
  // What its app doesn't know is absent, so that no button stands for it.
  for (const [on, calls] of CALLS.filter(([systems]) => systems.includes(host.system)))
    for (const [name, callOf] of Object.entries(calls))
      tellPage({ [name]: (...values: unknown[]) => host.call({ ...callOf(...values), on }) })
  tellPage({
    hideAppLauncher() {
      // HarmonyOS has another name for this call; the two other systems share enterGame.
      host.call({
        method: host.system === 'harmony' ? 'loadGame' : 'enterGame',
        filler: 'yes',
        on: EVERYWHERE,
      })
    },
    // The system goes in front of the label: "start" on iOS is sent as "ios_start".
    __talkingToTalkingData(label: string) {
      host.call({ method: 'talkingToTalkingData', argument: `${host.system}_${label}` })
    },
    __activeExitVoIPChat() {
      // The flag falls before the host is asked, so the page doesn't wait for an answer.
      tellPage({ __isIntoVoIPChat: false })
      host.call({ method: 'activeExitVoIPChat', filler: 'yes' })
    },
    __jumpThirdShop: () => host.callPlainly('jumpLinkedApplet'),
    __shareFBRoomFight: () => LogUtils.log('The app shares no rooms on Facebook'),
    __shareDeedFriend: () => LogUtils.log('The app shares no invitations on Facebook'),
    // The type only decides which calls are made and isn't sent itself. The two conditions are
    // independent: type 5 on channel quick passes both, and `on` names a different system for each
    // call.
    sendInfoAboutGame(type: number, info: object) {
      const argument = json(info)
      if (type === SAVE_ROLE) host.call({ method: 'savePlayerRole', argument, on: ['harmony'] })
      if (wantsGameInfo(type)) host.call({ method: 'sendInfoAboutGame', argument, on: ANDROID })
    },
  })
}

/**
 * Reads the channel anew at each call. Channels 2 and 4 want every type; channel 6 wants type 5
 * but not 6; the rest want none.
 */
function wantsGameInfo(type: number): boolean {
  const channel = PageGlobals.get__platform_weiduan()
  return (
    channel === Channel.sorbe || channel === Channel.tapTap || (channel === Channel.quick && type !== LOADING)
  )
}
