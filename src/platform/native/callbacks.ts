import { callPage, tellPage, toPage } from '@/globals/PageGlobals'

interface Invitation {
  fightType?: number
  roomId?: number
  intoGameType?: number
  masterID?: string
}

function invite(globals: Record<string, unknown>): void {
  tellPage(globals)
  callPage('IntoGameCaseMediator_Home')
}

/** What the host calls: each keeps what it is told, and passes it on to the game's slot if the game has set one. */
export function offerCallbacks(): void {
  tellPage({
    __availVideoAD: () => callPage('load_Video_AD_Over'),
    __finishVideoAD: toPage('close_Video_AD_weduan'),

    __recieveRoom: (__fightType: number, __roomId: number, __intoGameType: number) =>
      invite({ __fightType, __roomId, __intoGameType }),
    __recieveDeedRoom: (__intoGameType: number, __shareDeedFriendMasterID: string) =>
      invite({ __intoGameType, __shareDeedFriendMasterID }),
    __recieveRoomCommon: (room?: Invitation) =>
      invite({
        __fightType: room?.fightType,
        __roomId: room?.roomId,
        __intoGameType: room?.intoGameType,
        __shareDeedFriendMasterID: room?.masterID,
      }),
    __addFBRoomFight: () => invite({}),

    __bindAccountInfo: toPage('bindAccountInfoCallback'),
    __accountError: toPage('accountError'),
    __sendChangeRequest: toPage('changeAccountCallback'),
    __accountFormalSuccess() {
      tellPage({ __isTourism: '0' })
      callPage('accountFormalSuccess')
    },
    __reconnenctFail: toPage('boltLinkFailCallback'),

    __setMusicMuted: toPage('setMusicMuted'),
    __SorbeIndulge: toPage('SorbeIndulge'),
    __drellinIndulge(__adultStatus: unknown, __age: unknown) {
      tellPage({ __adultStatus, __age })
      callPage('drellinRecieveFCM', __adultStatus)
    },

    __calljoinVoIPChatComplete(ok: unknown) {
      if (!('calljoinVoIPChatComplete' in globalThis)) return
      if (ok === true) tellPage({ __isIntoVoIPChat: true })
      callPage('calljoinVoIPChatComplete', ok)
    },
    __callVoIPChatInterrupted() {
      tellPage({ __isIntoVoIPChat: false })
      callPage('callVoIPChatInterrupted')
    },
    __callVoIPChatMuteConfigComplete: toPage('callVoIPChatMuteConfigComplete'),
  })
}
