/*
 * Brings the title screen through one failure of the login web service after another and checks
 * what the alert says each time. The tests share one game and run in order: each takes over the
 * alert that the one before has left, and answerLogin sets what the next request will get. Reading
 * the alert, tapping on and counting the requests is the work of goOn. The last test then searches
 * what was logged on the way.
 */
import { afterAll, expect, test, vi } from 'vitest'
import { LogUtils } from '@/utils/LogUtils'
import { openGame } from './play/startGame'
import { answerLogin } from './play/webService'

// The server list does not come, for one reason after the other. A lost file keeps the game from launching at first.
const game = await openGame({
  lost: ['resource/gui/game_servechoose.fui'],
  host: opened => {
    opened.isOffline = true
  },
})
afterAll(() => game.stop())

const logs = (['info', 'warn', 'error'] as const).map(level => vi.spyOn(LogUtils, level))

/** Reads the alert; taps what leads on; and that asks once. */
async function goOn(text: string, ...buttons: string[]): Promise<string> {
  const read = await game.see('txt_content', text)
  const before = game.asked.length
  await game.wait(5000)
  for (const button of ['btn_ensure', ...buttons]) {
    // Checked before each tap: neither the five seconds of waiting nor a button other than the
    // last may have sent a request.
    expect(game.asked).toHaveLength(before)
    await game.tap(button)
  }
  await game.wait(100)
  expect(game.asked).toHaveLength(before + 1)
  return read
}

test('without a network it is asked for six times in silence; at the launch the player hears of it', async () => {
  await game.see('btn_again')
  await game.wait(3000)
  expect(game.asked).toHaveLength(6)
  game.lost.clear()
  await game.tap('btn_again')
  await goOn('请检查网络后重试')
})

test('maintenance and closed servers are told, and nothing is asked again before the player wants it', async () => {
  game.isOffline = false
  // goOn reads the alert of the answer before and its tap fetches the one just set. So error 11 is
  // set while the network alert still stands, and its own text, 正在维护, is read in the next step.
  answerLogin(() => ({ error: 11 }))
  await goOn('请检查网络后重试')
  answerLogin(() => ({ error: 13 }))
  await goOn('正在维护', 'btn_again')
  answerLogin(() => ({ error: 7, sign: 'hush', more: { sessionId: 'hush' }, says: '[color=#ff0000]no' }))
  await goOn('暂未开放', 'btn_again')
})

test('a wrong answer is shown as it came, without its secrets', async () => {
  answerLogin(() => ({ error: 0 }))
  expect(await goOn('Error:7:')).not.toContain('hush')
  answerLogin(() => null)
  await goOn('Error:0:')
  answerLogin(() => ({ ret: 0, servers: [null, { zoneid: 9, name: 'Nine', serveIP: 'evil' }] }))
  await goOn('请检查网络后重试')
  await game.see('txt_serve_name', 'Nine')
})

test('no log has the token', () => {
  const token = new URL(game.asked[0]).searchParams.get('token')!
  const written = JSON.stringify(logs.map(log => log.mock.calls))
  // Without this, the check for secrets would also pass if nothing had been logged.
  expect(written).toContain('login.php')
  expect(written).not.toMatch(new RegExp(`${token}|hush`))
})
