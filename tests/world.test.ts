import { afterAll, expect, test, vi } from 'vitest'
import { VoEmailControl } from '@/modules/game_setting/panel_email/vos/VoEmailControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendAdvertTicket } from '@/modules/protocol/advertticket'
import { Enum_ONOFF_ID } from '@/modules/protocol/data/enum/role'
import { role as messages } from '@/modules/protocol/role'
import { go } from '@/modules/utils/go'
import { item } from '../content/rows'
import { countOf, give, take } from '../server/bag'
import { fighterOf, hasWholeDeck } from '../server/fighters'
import { keptWeekly, owesNothing } from '../server/kept'
import { ladderOf, ladderToday } from '../server/ladder'
import { sendMail } from '../server/mailbox'
import { plugIn } from '../server/messages'
import { profileOf } from '../server/profiles'
import { isOnline, worldOf } from '../server/roles'
import { int64Of } from '../server/wire'
import { veteran } from './play/startGame'

// What every feature of the server stands on, through a real login.

const heard = { newDay: vi.fn(), newWeek: vi.fn(), worldDay: vi.fn(), deed: vi.fn(), veteran: vi.fn() }
plugIn('listener', heard)

const game = await veteran('Ann')
afterAll(() => game.stop())
const { role } = game.onServer
const { voRole } = MeControl.getInstance()

test('a new role in the third zone is a veteran, with the switches on and no deeds to its name', () => {
  expect(voRole).toMatchObject({ level: 30, GMOpenCDKEY: true })
  expect(voRole.diamond).toBeGreaterThan(10_000)
  expect(voRole.gmOnOffMap.getObj(Enum_ONOFF_ID.ONOFF_ID_MYSTIC_REALM)).toBe(1)
  expect(heard.deed.mock.calls.map(([, deed]) => deed.name)).toEqual(['came'])
})

test('residents are found by id, have names of their own and can fight', () => {
  const world = worldOf(role)
  expect(new Set(world.roles.map(({ name }) => name)).size).toBe(41)
  for (const resident of world.residents) {
    expect(world.find(int64Of(resident.id))).toBe(resident)
    expect(hasWholeDeck(fighterOf(resident, ladderOf(resident).tally))).toBe(true)
  }
  const scores = world.residents.map(each => profileOf(each).score!)
  expect(scores).toEqual(scores.toSorted((a, b) => b - a))
  expect([scores[0] > 4000, scores[39] < 30]).toEqual([true, true])
})

test('midnight and Monday reach a player who stays, and daily data renew on both sides', async () => {
  const ofWeek = keptWeekly('ofWeek', () => ({ count: 0 }), owesNothing)
  ofWeek(role).count = ladderToday(role).battlesOfDay = 5
  const send = vi.spyOn(game.onServer, 'send')
  for (const hook of [heard.newDay, heard.newWeek, heard.worldDay]) hook.mockClear()
  await game.passDays(1)
  expect(send).toHaveBeenCalledWith(messages.Role_SynInformationData, {
    information: expect.objectContaining({ dailyBattleTimes: 0 }),
  })
  await game.passDays(6)
  expect([heard.newDay, heard.worldDay, heard.newWeek].map(hook => hook.mock.calls.length)).toEqual([7, 7, 1])
  expect(ofWeek(role).count).toBe(0)
})

test('who is away gets mail, is paid and pays, and finds it all at the next login', async () => {
  // The page closes before the ticket's prize is asked for.
  give(role, [item(ItemId.adTicket)])
  SendAdvertTicket.__cs__p_role_decadvertfreeitem({})
  await game.until('the ticket taken', () => !countOf(role, ItemId.adTicket))
  go.login()
  await game.until('the logout', () => !isOnline(role))
  const gold = countOf(role, ItemId.gold)
  sendMail(role, { title: 'While you were out', fromName: 'Bob', msg: '' })
  give(role, [item(ItemId.gold, 70)])
  take(role, [item(ItemId.gold, 20)])
  expect(heard.deed).toHaveBeenLastCalledWith(role, { name: 'spent', item: ItemId.gold, count: 20 })

  await game.tap('btn_begin')
  await game.see('ViewMonthSignIn')
  await game.reachHome()
  await game.closeGreetings()
  await game.see('pvpModerl')
  expect(voRole.gold).toBe(gold + 50)
  expect(countOf(role, ItemId.adTicket)).toBe(1)
  expect(VoEmailControl.getInstance().vecEmail[0].title).toBe('While you were out')
  expect(heard.veteran).toHaveBeenCalledOnce()
})
