/*
 * Walks through the mailbox from a new player's first letters to letters that expire. The server's
 * side is played with sendMail and mailsOf, the client is led by taps, and the outcome is read
 * from the screen, the red point and the client's own list through titles(). The tests in the
 * middle hand over an empty mailbox, told by txt_null; the paging test leaves twenty letters,
 * which the last test makes older.
 */
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest'
import { browser } from '@/engine/browser'
import { clock } from '@/engine/clock'
import { parseMarkup } from '@/engine/text/markup'
import { word } from '@/globals/word'
import { EmailControl } from '@/modules/game_setting/panel_email/main/EmailControl'
import { VoEmailControl } from '@/modules/game_setting/panel_email/vos/VoEmailControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendRoleEMail } from '@/modules/protocol/roleemail'
import { go } from '@/modules/utils/go'
import { DAY_SECONDS } from '@/utils/localDay'
import { FIGURE_MAIL } from '../content/blindBox'
import { item } from '../content/rows'
import { countOf } from '../server/bag'
import { mailsOf, sendMail } from '../server/mailbox'
import { int64Of } from '../server/wire'
import { rewardsShown } from './play/prizes'
import { type NodeGame, newPlayer } from './play/startGame'
import { takeRewards } from './play/steps'

// One player's visit to their mailbox, step by step: each test goes on where the last one ended.

const WELCOME = '欢迎来到城堡'
const SUPPLIES = '新手补给'
const TIPS = '守城三诀'
const GIFT = { title: '礼物', fromName: '邮差', msg: '' }
const RED_POINT = 'btn_mail > img_point'

let game: NodeGame
beforeAll(async () => {
  game = await newPlayer('小火龙')
})
afterAll(() => game.stop())

const me = () => MeControl.getInstance().voRole
const titles = () => VoEmailControl.getInstance().vecEmail.map(mail => mail.title)
const write = (title: string) => sendMail(game.onServer.role, { title, fromName: '邮差', msg: '' })

test('a new player finds unread mail, and a red point leads there', async () => {
  await game.see('btn_setting > img_point')
  await game.taps('btn_setting')
  await game.see(RED_POINT)
  await game.taps('btn_mail')
  const list = await game.see('list_email')
  for (const text of [WELCOME, SUPPLIES, TIPS, '城堡管家', '30天后过期']) expect(list).toContain(text)
})

test('a mail is read, its gift is claimed once, and then it can be deleted', async () => {
  const { diamond } = me()
  // Begun before the claim, so that shown can tell afterwards how much the reward window gave.
  const shown = rewardsShown()
  await game.taps(WELCOME)
  await game.see('item_text', '小火龙')
  const annex = await game.see('list_annex')
  // Mail that has been read stands behind the unread, so the last place tells that opening it was
  // enough.
  await game.until('read mail', () => titles().at(-1) === WELCOME)

  await game.taps('btn_get')
  await game.seeNo('ViewEmailInfo')
  await takeRewards(game)
  expect(annex).toContain(String(shown(ItemId.diamond)))
  expect(me().diamond).toBe(diamond + shown(ItemId.diamond))

  // Claims the same mail again past the screen, where the button is gone. The server must not pay
  // twice, so its own count is checked as well as the client's.
  SendRoleEMail.__cs__p_role_receivemailannex({ mailUUID: int64Of(1) })
  await game.wait(500)
  expect(countOf(game.onServer.role, ItemId.diamond)).toBe(diamond + shown(ItemId.diamond))

  await game.taps(WELCOME, 'btn_delete')
  await game.see('邮件已删除')
  await game.seeNo('ViewEmailInfo')
  expect(titles()).toEqual([SUPPLIES, TIPS])
})

test('deleting what is read spares a gift that still waits', async () => {
  for (const title of [SUPPLIES, TIPS]) await game.taps(title, 'btn_close')
  await game.taps('btn_close', 'btn_setting')
  await game.see('btn_mail')
  // The gift in SUPPLIES is not taken yet, but having read the mail is enough to put the point
  // out.
  await game.seeNo(RED_POINT)
  await game.taps('btn_mail', 'btn_one_key_delete')
  await game.seeNo(TIPS)
  // Both mails are read, and just the one without a gift goes. With nothing else to delete, the
  // next tap gets a hint instead.
  expect(titles()).toEqual([SUPPLIES])
  await game.taps('btn_one_key_delete')
  await game.see('没有可以删除的邮件')
})

test('all gifts are claimed at once, and a second try says that none is left', async () => {
  const shown = rewardsShown()
  const { gold } = me()
  await game.taps('btn_one_key_get')
  await takeRewards(game)
  expect(me().gold).toBe(gold + shown(ItemId.gold))
  await game.taps('btn_one_key_get')
  await game.see('没有可以领取的附件')
  // Once its gift is taken, SUPPLIES is like other read mail and can go.
  await game.taps('btn_one_key_delete')
  await game.see('txt_null')
})

test("a figure's code is deleted by itself after a question, and never with all that is read", async () => {
  const code = word('blind_box_mail_title')
  sendMail(game.onServer.role, { mailID: FIGURE_MAIL, values: ['Foxy', 'ABCD'] })
  write(TIPS)
  for (const title of [code, TIPS]) await game.taps(title, 'btn_close')
  // Both are read, but this takes TIPS alone: the code has to be deleted by hand and confirmed.
  await game.taps('btn_one_key_delete')
  await game.seeNo(TIPS)
  await game.taps(code, 'btn_delete')
  await game.see('ViewAlert', word('mail_ask_keepsake'))
  await game.taps('ViewAlert > btn_ensure')
  await game.see('txt_null')
})

test("new mail shows at once, and other players' words in it mark nothing", async () => {
  sendMail(game.onServer.role, { mailID: 1, values: ['[color=#ff0000]<br>'] })
  await game.taps(WELCOME)
  // The value holds markup. If it were taken as such, parsing would use up the bracket; found
  // among the parsed text, it is plain letters.
  const shown = parseMarkup(await game.see('item_text'))
  expect(JSON.stringify(shown)).toContain('color=#ff0000]')
  await game.taps('btn_delete')
  await game.see('txt_null')
})

test.each([
  ['within a minute', () => {}, 60_000],
  ['once the device has a network again', () => browser.event('online'), 1000],
])('at home on a line that died without a word, new mail shows %s', async (_, happens, patience) => {
  await game.taps('btn_close', 'btn_setting')
  await game.seeNo(RED_POINT)
  // Kept to compare at the end: the same player object on the server means that the line came back
  // without a new login.
  const { onServer } = game
  game.hushLine()
  write(TIPS)
  happens()
  const screens: string[] = []
  // Looks twice a second, 120 times in the first case and twice in the second, so that a notice or
  // a wait that flashes up in between is likely to be caught.
  for (let waited = 0; waited < patience; waited += 500) {
    await game.wait(500)
    screens.push(await game.screen())
  }
  expect(screens.filter(screen => /ViewOffNet|wait_blocker/.test(screen))).toEqual([])
  expect([await game.sees(RED_POINT), game.onServer === onServer]).toEqual([true, true])
  await game.taps('btn_mail', TIPS, 'btn_delete')
  await game.see('txt_null')
})

test('twenty mails fill a page; when the last page is emptied, the one before it shows', async () => {
  // Newer mails come first: all of these are of one second.
  const moment = clock.date()
  const date = vi.spyOn(clock, 'date').mockReturnValue(moment)
  // Given back even if an expectation fails; otherwise time would stand still for the next test.
  onTestFinished(() => date.mockRestore())
  for (let i = 1; i <= 20; i++) write(`第${i}封`)
  await game.see('第1封')
  // Twenty still fit on one page; the 21st makes the second.
  expect(VoEmailControl.getInstance().m_totalPage).toBe(1)
  write('第21封')
  await game.until('second page', () => VoEmailControl.getInstance().m_totalPage === 2)
  // Rows count from 0: the mails are 0 to 19, and row 20 holds the page buttons.
  EmailControl.getInstance().view.m_list_email.scrollToView(20)
  await game.see('itemRankPage', '1/2')
  await game.taps('btn_right')
  await game.see('itemRankPage', '2/2')
  await game.taps('第21封', 'btn_delete')
  await game.see('第1封')
  expect(titles()).toHaveLength(20)
})

test('at the next login the old mails have expired, and the others count their days', async () => {
  // The server keeps them in the order they were sent, so these are 第1封, 第2封 and 第3封.
  const [oldest, older, old] = mailsOf(game.onServer.role)
  Object.assign(oldest, { created: oldest.created - 31 * DAY_SECONDS })
  // It came in the morning, and is still there on the evening of its last day.
  Object.assign(older, { created: older.created - 30.4 * DAY_SECONDS })
  Object.assign(old, { created: old.created - 2 * DAY_SECONDS })
  sendMail(game.onServer.role, { ...GIFT, annex: [item(ItemId.gold, 1)] })
  mailsOf(game.onServer.role).at(-1)!.isRead = true
  go.login()
  // The client's list is emptied on leaving, so what is counted below has come with the new login.
  expect(titles()).toEqual([])
  await game.taps('btn_begin')
  await game.see('btn_setting')
  // Twenty, less the one of 31 days, plus the new gift.
  expect(titles()).toHaveLength(20)
  // What was looked at, and not taken, calls again.
  expect(VoEmailControl.getInstance().vecEmail[0]).toMatchObject({ ...GIFT, m_isRead: false })
  // Thirty days are granted: after 2 days 28 are left, after 30.4 days 0, and that one is still
  // listed.
  expect(VoEmailControl.getInstance().vecEmail.slice(-2)).toMatchObject([
    { title: '第3封', m_overdue: 28 },
    { title: '第2封', m_overdue: 0 },
  ])
})
