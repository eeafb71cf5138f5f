import { afterAll, beforeAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { VOExpressionControl } from '@/modules/game_expression/vos/VOExpressionControl'
import { VOFriendControl } from '@/modules/game_social/panel_myfriend/vos/VOFriendControl'
import { openProfile } from '@/modules/gameRole/profileWays'
import { mapSkinBonus } from '@/modules/gameRole/vos/lookBonus'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendRole } from '@/modules/protocol/role'
import { boards } from '../content/boards'
import { emotes } from '../content/emotes'
import { Frame, HONOUR_BOARD, PINE_BOARD } from '../content/looks'
import { item } from '../content/rows'
import { change, countOf, give, stacksOf, take } from '../server/bag'
import { circle } from '../server/people'
import { worldOf } from '../server/roles'
import { now } from '../server/time'
import { int64Of } from '../server/wire'
import { nothingWaits } from './play/nothingWaits'
import { findPlayer } from './play/social'
import { type NodeGame, veteran } from './play/startGame'
import { takeRewards } from './play/steps'

let game: NodeGame
beforeAll(async () => {
  game = await veteran()
})
afterAll(() => game.stop())

const me = () => MeControl.getInstance().voRole
const FIELD = 'ViewRoleRename > txt_name'

test('a name is cut while it is typed; a taken one costs nothing, a good one its price', async () => {
  const { gold, playName } = me()
  await game.taps('panel_userInfo', 'btn_rename')
  await game.see('txt_next', '100')
  await game.write(FIELD, '一二三四五六七八')
  expect(await game.see(FIELD, '一二三四五六七')).not.toContain('八')
  await game.write(FIELD, worldOf(game.onServer.role).residents[0].name)
  await game.taps('ViewRoleRename > btn_rename')
  await game.see(word('roleinfo_rename_same'))
  expect(me()).toMatchObject({ gold, playName })
  await game.write(FIELD, 'Newname')
  take(game.onServer.role, [item(ItemId.gold, gold)])
  nothingWaits()
  await game.taps('ViewRoleRename > btn_rename')
  await game.see(word('common_prompt_gold_insufficient'))
  give(game.onServer.role, [item(ItemId.gold, gold)])
  await game.taps('ViewRoleRename > btn_rename', 'ViewAlert > btn_ensure', 'btn_gender', 'btn_secret')
  await game.see('ViewRoleInfo', 'Newname')
  expect(me()).toMatchObject({ gold: gold - 500, modifyNameNum: 1, sex: 2 })
  await game.taps('btn_rename')
  await game.write(FIELD, 'NewName')
  await game.taps('ViewRoleRename > btn_rename', 'ViewAlert > btn_ensure')
  await game.see('ViewRoleInfo', 'NewName')
})

test('the legend marks, and a card that is not held, are explained beside the ladder', async () => {
  await game.taps('btn_king_signet', 'ViewAlert > btn_ensure')
  await game.seeNo('ViewAlert')
  await game.tap('btn_auto_queue')
  await game.see(word('panel_named', word('item_name_34'), word('txt_auto_queue_content')))
})

test('an emote goes into the third slot, and two slots change places', async () => {
  const loadout = () => VOExpressionControl.getInstance().expressionIds
  await game.taps('btn_head', 'tab_emoji', `look_${emotes.love.id}`)
  const slot = await game.placeOf('slot_3')
  await game.tap(slot)
  await game.wait(150)
  // The second half of a double tap doesn't take it up again.
  await game.tap(slot)
  await game.seeNo('loader_lifted')
  expect(loadout()[2]).toBe(emotes.love.id)
  await game.taps('slot_3', 'slot_1')
  expect(loadout().slice(0, 3)).toEqual([emotes.love.id, emotes.laugh.id, emotes.grin.id])
  await game.seeNo('loader_lifted')
})

test('a board is bought, counts for the bonus, and is put on', async () => {
  await game.taps('tab_map', `look_${PINE_BOARD}`, 'ViewAlert > btn_ensure')
  await game.wait(2500)
  if (await game.sees('btn_confirm')) await game.taps('btn_confirm')
  await game.taps(`look_${PINE_BOARD}`, 'ViewAlert > btn_ensure')
  expect([me().mapSkinID, mapSkinBonus()]).toEqual([PINE_BOARD, 1])
})

test('who lacks diamonds for a board, but has the beans for it, is led to where it is sold for these', async () => {
  const { role } = game.onServer
  nothingWaits()
  const diamonds = item(ItemId.diamond, countOf(role, ItemId.diamond))
  take(role, [diamonds])
  give(role, [item(ItemId.rainbow, 100)])
  const [, { id }] = boards.filter(({ from }) => 'exchange' in from)
  await game.taps(`look_${id}`)
  await game.see('ViewMall', word(`item_name_${id}` as WordKey))
  give(role, [diamonds])
  await game.taps('btn_pvp', 'panel_userInfo', 'btn_head', 'tab_map')
})

test('another board costs money, and one that can only be won says how', async () => {
  const [volcano] = boards.filter(({ from }) => 'product' in from)
  const toTheLast = () => game.scroll('list_look', 400)
  await toTheLast()
  await game.taps(`look_${volcano.id}`, 'btn_ensure')
  await takeRewards(game)
  await game.scroll('list_look', -400)
  await game.taps(`look_${volcano.id}`, 'ViewAlert > btn_ensure')
  expect(me().mapSkinID).toBe(volcano.id)
  await toTheLast()
  await game.taps(`look_${HONOUR_BOARD}`)
  await game.see(word('board_honour_way'))
})

test("only a frame is worn as a frame, and the former one comes back at a timed one's end", async () => {
  const { role } = game.onServer
  const TIMED = 50012
  await game.taps('tab_frame', `look_${Frame.clover}`)
  SendRole.__cs__p_role_headframeup({ itemUUID: int64Of(stacksOf(role)[0].uuid) })
  await game.wait(500)
  expect(me().headFrameID).toBe(Frame.clover)
  give(role, [item(TIMED)])
  await game.taps(`look_${TIMED}`)
  expect(me().headFrameID).toBe(TIMED)
  const timed = stacksOf(role).find(({ id }) => id === TIMED)!
  timed.expires = now() + 5
  change(role, [timed])
  // Whoever watches the clock sees the frame go with it.
  await game.wait(8000)
  expect(me().headFrameID).toBe(Frame.clover)
  await game.taps('ViewRoleHead > btn_close')
})

test('partners are listed as owned or not, and lead to their levels', async () => {
  await game.taps('btn_partner')
  expect(await game.see('list_info')).toMatch(/小刺猬.*小水獭.*未.*小鹦鹉/s)
  await game.taps('list_info > txt_content#0')
  await game.see('ViewPartnerUpgradeInfo', word('partner_carry_gold', 3))
  await game.see('ViewPartnerUpgradeInfo', word('item_source_624501'))
  await game.see('ViewPartnerUpgradeInfo', word('partner_other_is_carried', word('item_name_624502')))
  await game.taps('ViewPartnerUpgradeInfo > btn_close', 'ViewPartnerExplore > btn_close', 'btn_close')
})

test('a resident is a friend at once, has a profile, and can be let go', async () => {
  const resident = worldOf(game.onServer.role).residents[3]
  await findPlayer(game, resident)
  await game.taps('btn_add_friend', 'tab_list', 'list_people > item_head')
  await game.see('ViewCheckRoleInfo', resident.name)
  await game.see('honour_country', '#4')
  await game.see('honour_province', '#')
  await game.taps(word('role_btn_del_friend'), 'ViewAlert > btn_ensure')
  const add = await game.placeOf(word('role_btn_add_friend'))
  await game.tap(add)
  await game.wait(150)
  // The second half of a double tap doesn't ask to end the new friendship.
  await game.tap(add)
  await game.see(word('role_btn_del_friend'))
  expect(await game.sees('ViewAlert')).toBe(false)
  await game.taps(word('role_btn_del_friend'), 'ViewAlert > btn_ensure', 'ViewCheckRoleInfo > btn_close')
  await game.see('txt_null')
})

test('a second tap on "Add" asks nobody else, nor does it open a chat', async () => {
  await game.taps('tab_add')
  const { friends } = circle(game.onServer.role)
  const before = friends.length
  const place = await game.placeOf('btn_add_friend#0')
  await game.tap(place)
  await game.until('a friend', () => friends.length > before)
  await game.wait(600)
  await game.tap(place)
  await game.wait(600)
  expect(friends).toHaveLength(before + 1)
  expect(await game.sees('ViewChatMain')).toBe(false)
})

test('whoever has added all suggested friends is shown others', async () => {
  await game.taps('tab_add')
  for (const _ of VOFriendControl.getInstance().MyFriendRecommended)
    await game.taps('list_people > btn_add_friend')
  await game.see('list_people > btn_add_friend')
})

test('of a role that is gone, the name that was known is shown', async () => {
  openProfile({ roleID: int64Of(77), nickName: 'Ghost', headID: 0 })
  await game.see('ViewNullRoleInfo', 'Ghost')
})
