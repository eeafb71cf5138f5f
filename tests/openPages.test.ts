import { afterAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { Identity } from '@/modules/game_apprentice/apprenticeRules'
import { VOFriendControl } from '@/modules/game_social/panel_myfriend/vos/VOFriendControl'
import { Purpose, UnionRequestControl } from '@/modules/game_union/UnionRequestControl'
import { openBorrowing } from '@/modules/game_union/union_rentHero/lendingWays'
import { SendApprenticeSystem } from '@/modules/protocol/apprenticesystem'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { SendMyFriend } from '@/modules/protocol/myfriend'
import { hasGraduated, pairOf } from '../server/apprentices'
import { setAttribute } from '../server/attributes'
import { disband, guildsOf } from '../server/guilds/guilds'
import { showIdOf } from '../server/people'
import { anotherVeteran } from './play/anotherPlayer'
import { join } from './play/guild'
import { ModePlayer } from './play/ModePlayer'
import { veteran } from './play/startGame'

// What one player does changes the page that another one has open.

const ann = await veteran()
const ben = await anotherVeteran(ann, 'Ben')
afterAll(() => ann.stop())

const sendAsBen = async () =>
  (await ben.load<typeof import('@/modules/protocol/sociaty')>('/src/modules/protocol/sociaty.ts'))
    .SendSociaty

test('a hero that a member lends appears on the open page of loans', async () => {
  for (const game of [ann, ben]) await join(game)
  openBorrowing()
  await ann.see('ViewUnionBorrowHero')
  await ann.wait(500)
  expect(await ann.sees('Ben')).toBe(false)
  const { VOItemControl } = await ben.load<typeof import('@/modules/item_datas/VOItemControl')>(
    '/src/modules/item_datas/VOItemControl.ts',
  )
  const [hero] = VOItemControl.getInstance().getHerosArmedGeneral()
  const send = await sendAsBen()
  send.__cs__p_sociaty_war_roleborrowouthero({ heroUUID: hero.serverData.uuid })
  await ann.see('ViewUnionBorrowHero', 'Ben')
})

test("a member's sign-in and a member's battle show on the open pages of their guild", async () => {
  await ann.taps('ViewUnionBorrowHero > btn_close', 'click_union_detailed', 'tab_sign_in')
  ;(await sendAsBen()).__cs__p_sociaty_rolesignin({})
  await ann.see('ViewUnionDetailedMain', 'Ben')
  await ann.taps('ViewUnionDetailedMain > btn_close', 'btn_battle', 'btn_union_enter_war')
  const fighter = new ModePlayer(ben)
  await ben.taps('btn_battle', 'btn_union_enter_war', 'item_boss_1')
  await fighter.startBy('btn_one_on_one')
  expect(await ann.see('btn_fight_details')).not.toContain('Ben')
  await fighter.surrender()
  await ann.see('btn_fight_details', 'Ben')
  await ann.taps('ViewUnionPrincesWarMain > btn_close')
})

test('the open page of a guild closes when that guild is dissolved', async () => {
  const guild = guildsOf(ann.onServer.role).find(({ name }) => name !== 'Lionheart')!
  UnionRequestControl.getInstance().search(String(guild.id), Purpose.show)
  await ann.see('ViewUnionInfo', guild.name)
  disband(guild)
  const send = await sendAsBen()
  send.__cs__p_sociaty_roledonate({ donateType: 1 })
  await ann.see(word('union_dissolved'))
  await ann.seeNo('ViewUnionInfo')
})

test('who was refused as a friend may ask again', async () => {
  const [annId, benId] = [ann, ben].map(game => showIdOf(game.onServer.role))
  const friends = VOFriendControl.getInstance()
  friends.requestC_Friend_ApplyFriend(benId)
  await ann.until('the application', () => friends.SendFriendApply.has(benId))
  const { SendMyFriend } = await ben.load<typeof import('@/modules/protocol/myfriend')>(
    '/src/modules/protocol/myfriend.ts',
  )
  SendMyFriend.__cs__p_friend_delapply({ showID: annId })
  await ann.until('the refusal', () => !friends.SendFriendApply.has(benId))

  // A refusal that comes late ends no friendship.
  friends.requestC_Friend_ApplyFriend(benId)
  await ann.until('another application', () => friends.SendFriendApply.has(benId))
  SendMyFriend.__cs__p_friend_agreeapply({ showID: annId })
  await ann.until('a friend', () => !!friends.getGoodFriendByID(benId))
  await ann.see(word('friend_agreed', ben.onServer.role.name))
  SendMyFriend.__cs__p_friend_delapply({ showID: annId })
  await ann.wait(500)
  expect(friends.getGoodFriendByID(benId)).toBeDefined()
})

test('two who have asked each other, and agree in the same moment, are both told that they are friends', async () => {
  const { SendMyFriend: sendAsHim } = await ben.load<typeof import('@/modules/protocol/myfriend')>(
    '/src/modules/protocol/myfriend.ts',
  )
  const [showID, hisID] = [ann, ben].map(game => showIdOf(game.onServer.role))
  const both = async (what: 'delfriend' | 'applyfriend' | 'agreeapply') => {
    SendMyFriend[`__cs__p_friend_${what}`]({ showID: hisID })
    sendAsHim[`__cs__p_friend_${what}`]({ showID })
    await ann.wait(500)
  }
  await both('delfriend')
  await both('applyfriend')
  await both('agreeapply')
  for (const game of [ann, ben]) await game.see(word('friend_agree_success'))
})

test('a master and an apprentice who agree, and later graduate, in the same moment hear of no fault', async () => {
  for (const index of [Attr.ROLE_ATTR_SCORE, Attr.ROLE_ATTR_MAX_SCORE])
    setAttribute(ben.onServer.role, index, 600)
  const { SendApprenticeSystem: sendAsHim } = await ben.load<
    typeof import('@/modules/protocol/apprenticesystem')
  >('/src/modules/protocol/apprenticesystem.ts')
  const [annId, benId] = [ann, ben].map(game => showIdOf(game.onServer.role))
  const both = async (act: (send: typeof sendAsHim, other: string, identity: number) => void) => {
    act(SendApprenticeSystem, benId, Identity.master)
    act(sendAsHim, annId, Identity.apprentice)
    await ann.wait(500)
    for (const game of [ann, ben])
      for (const fault of ['refusal_invalid', 'apprentice_no_other_apply'] as const)
        expect(await game.sees(word(fault))).toBe(false)
  }
  await both((send, _, identity) => send.__cs__p_apprentice_setidentity({ identity, pos: 1 }))
  await both((send, applyRoleShowID) => send.__cs__p_apprentice_applyapprentice({ applyRoleShowID }))
  // Who have asked each other need no further word.
  expect(pairOf(ann.onServer.role)).toBeDefined()
  await both((send, agreeRoleShowID) => send.__cs__p_apprentice_agreeapply({ agreeRoleShowID }))
  for (const lesson of Object.values(pairOf(ben.onServer.role)!.lessons)) lesson.isDone = true
  await both((send, apprenticeRoleShowID) =>
    send.__cs__p_apprentice_apprenticegraduation({ apprenticeRoleShowID, graduationType: 1 }),
  )
  expect(hasGraduated(ben.onServer.role)).toBe(true)
})
