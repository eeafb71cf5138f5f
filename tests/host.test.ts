import { afterAll, afterEach, expect, test, vi } from 'vitest'
import { MessageManager } from '@/common/net/MessageManager'
import { callPage, tellPage } from '@/globals/PageGlobals'
import { OpenCompensateRewardInfoControl } from '@/modules/gameItems/OpenCompensateRewardInfoControl'
import { HintControl } from '@/modules/hint/HintControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { shareScreens } from '@/modules/platform_sdk/shareScreens'
import { login } from '@/modules/protocol/login'
import { RechargeResultControl } from '@/modules/recharge/RechargeResultControl'
import { game as running } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { RechargeTableData } from '@/staticdata/shop'
import { newPlayer } from './play/startGame'

// What a player at home has to do with the host: paying, sharing, ads, invitations.

const game = await newPlayer('Ann')
afterAll(() => game.stop())

const sdk = PlatformSdkControl.getInstance()
const me = MeControl.getInstance()
const item = (dropID: number, dropNum: number) => ({ dropType: 1, dropID, dropNum })
const PRODUCT = {
  id: 5,
  money: 600,
  name: 'recharge_success',
  isPopGeneral: 1,
  first_show: 60,
  prize: [item(20, 300), item(20, 5)],
  extraPrize: [item(16, 7)],
  extraPrizeIdx: 1,
} as unknown as RechargeTableData

const undo: (() => void)[] = []
function onPage(values: Record<string, unknown>): void {
  const before = Object.fromEntries(Object.keys(values).map(name => [name, Reflect.get(globalThis, name)]))
  undo.unshift(() => tellPage(before))
  tellPage(values)
}

afterEach(() => {
  vi.restoreAllMocks()
  for (const step of undo.splice(0)) step()
})

async function serverSays(errorcode: number, product: Partial<RechargeTableData> = {}): Promise<void> {
  vi.spyOn(RechargeTableData, 'getData').mockReturnValue({ ...PRODUCT, ...product } as RechargeTableData)
  game.onServer.send(login.Recharge_Role_Recharge, { errorcode, rechargeID: 5, rechargeValue: 'order' })
  await game.wait(200)
}

const watchSent = () => vi.spyOn(MessageManager.getInstance(), 'loadMsg').mockReturnValue()

test.each<[string, Record<string, unknown>, () => object]>([
  ['a page', {}, () => ({ roleID: game.onServer.role.id })],
  ['the portal', { __is4399Game: true }, () => ({ param: 6 * 17 })],
  ['abroad', { __isForeignGame: true }, () => ({ roleID: me.voRole.strId, serverID: 1 })],
])('an order goes to the till of %s', async (_, flags, special) => {
  const __pay = vi.fn()
  onPage({ ...flags, __pay })
  await serverSays(2)
  expect(__pay.mock.calls).toMatchObject([
    [{ rmb: 6, objJson: 'order', roleName: 'Ann', buyName: '购买成功', ...special() }],
  ])
})

test('a mini-game host has the payment confirmed to the server: once, and only if it went through', () => {
  onPage({ __isWeChatGame: true, __pay() {} })
  const sent = watchSent()
  sdk.popPayTips(PRODUCT, 'order')
  callPage('paySuccessCallback', false)
  expect(sent).not.toHaveBeenCalled()
  callPage('paySuccessCallback')
  callPage('paySuccessCallback')
  expect(sent.mock.calls).toEqual([[{ orderuuid: 'order' }, login.Recharge_Role_WeiXinGameMidasPay]])
})

test.each([
  [false, [item(20, 360), item(16, 7), item(20, 5)]],
  [true, [item(20, 300), item(16, 7), item(20, 5)]],
])('what was bought is shown in its order; doubled: %s', async (isDouble, shown) => {
  const popUp = vi.spyOn(OpenCompensateRewardInfoControl.getInstance(), 'openCompensateRewardForT_Reward')
  popUp.mockReturnValue()
  vi.spyOn(RechargeResultControl.getInstance(), 'isDouble').mockReturnValue(isDouble)
  await serverSays(0)
  expect(popUp.mock.calls.map(([rewards]) => rewards)).toEqual([shown])
})

test.each([
  [0, ['recharge_success'], false],
  [1, ['recharge_failure'], false],
  [4, [], false],
  // The browser's till has opened.
  [2, [], true],
])('the purchase ends with %d: hints %j', async (errorcode, hints, staysHeld) => {
  const hint = vi.spyOn(HintControl.getInstance(), 'hint')
  me.starDelayRefreshData()
  await serverSays(errorcode, { isPopGeneral: 0 })
  expect([hint.mock.calls.map(([key]) => key), me.DelayRefreshData]).toEqual([hints, staysHeld])
  me.stopDelayRefreshData()
})

test.each([
  [
    5,
    1,
    [
      [2, 5],
      [4, 5],
    ],
    [[9]],
  ],
  [9, 0, [], []],
])(
  'share %d in a browser is done; only the first open screen can earn its reward',
  async (shareID, m_isDayFristWin, reports, rewards) => {
    const __reportShareBehavior = vi.fn()
    onPage({ __reportShareBehavior })
    const take = vi.spyOn(running, 'takeShareReward').mockReturnValue(false)
    const hint = vi.spyOn(HintControl.getInstance(), 'hint')
    const shared = { isOnStage: true, m_isShareReward: 1, m_isClickBtnShare: 1 }
    Object.assign(shareScreens, { duelEnd: shared, ladderEnd: { ...shared, m_isDayFristWin } })
    sdk.shareFlauntResults({ shareID })
    await game.wait(300)
    expect([__reportShareBehavior.mock.calls, take.mock.calls]).toEqual([reports, rewards])
    expect(hint.mock.calls.map(([key]) => key).join()).toMatch(/^share_hint_success_word_[1-3]$/)
  },
)

test('where sharing is shielded the host hears nothing', () => {
  const told = vi.fn()
  onPage({ __isShieldShareAndChat: true, __shareFlauntResults: told, __reportShareBehavior: told })
  sdk.shareFlauntResults({ shareID: 5 })
  expect(told).not.toHaveBeenCalled()
})

test('an ad in a browser counts as watched, after the call has returned', async () => {
  const closeVideoAD = vi.fn()
  onPage({ closeVideoAD })
  callPage('open_Video_AD')
  expect(closeVideoAD).not.toHaveBeenCalled()
  await game.wait(100)
  expect(closeVideoAD.mock.calls).toEqual([[true]])
})

test('whose share brought the player is told to the server, unless it was their own', () => {
  const own = BigInt(game.onServer.role.id)
  const sent = watchSent()
  const [room, master] = [vi.spyOn(go, 'sharedRoom').mockReturnValue(), vi.spyOn(go, 'bindMaster')]
  // As numbers, these two ids would be the same.
  const neighbour = String(own - 1n)
  for (const [__intoGameType, id] of ['0', String(own), me.voRole.strId, neighbour].entries()) {
    onPage({ __intoGameType, __shareDeedFriendMasterID: id })
    callPage('IntoGameCaseMediator_Home')
  }
  expect(sent.mock.calls.map(([content]) => content)).toEqual([{ shareRoleID: neighbour }])
  expect([room.mock.calls.length, master.mock.calls.length]).toEqual([2, 1])
})
