import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { DebugTool } from '@/utils/DebugTool'
import { LogUtils } from '@/utils/LogUtils'
import { DebuggerControl } from './DebuggerControl'

const viewer = DebuggerControl.getInstance()
const ALL = 0
const LOG = 1
const ERROR = 4

let sent: string[]
let shown: unknown[][]
beforeEach(() => {
  sent = []
  shown = []
  for (const level of ['log', 'info', 'warn', 'error', 'debug'] as const)
    vi.spyOn(console, level).mockImplementation((...values) => void shown.push([level, ...values]))
  LogUtils.reportError = text => void sent.push(text)
  LogUtils.m_log_on_off = true
})
afterEach(() => void vi.restoreAllMocks())

test('with both switches off nothing is written; with one on errors reach the host too', () => {
  LogUtils.m_log_on_off = false
  LogUtils.error('lost')
  LogUtils.m_log_on_off = true
  LogUtils.error('a', 1)
  LogUtils.msg('b')
  LogUtils.print(0, 'c')
  LogUtils.print(7, 'd', 'e')
  expect(shown).toEqual([
    ['error', 'a', 1],
    ['debug', 'b'],
    ['log', 'd'],
    ['log', 'e'],
  ])
  expect(sent).toEqual(['a,1,'])
})

test('nobody can read keys, tokens and passwords', () => {
  class Login {
    loginKey = 'abc123'
    zone = 7
  }
  LogUtils.error('https://game/login?user=me&token=abc123&zone=7')
  LogUtils.error('{"loginKey":"abc123","zone":7}', String.raw`"{\"access_token\": \"abc123\"}"`)
  LogUtils.error('login_key:', 'abc123')
  LogUtils.error({ user: 'me', session: [{ Password: 'abc123' }] }, new Login())
  LogUtils.error(new Error('refused: token=abc123'))
  const written = JSON.stringify([shown, sent])
  expect(written).not.toContain('abc123')
  expect(shown[0]).toEqual(['error', 'https://game/login?user=me&token=***&zone=7'])
  expect(shown[3]).toEqual([
    'error',
    { user: 'me', session: [{ Password: '***' }] },
    { loginKey: '***', zone: 7 },
  ])
})

test('the viewer keeps the latest entries, from its start on', () => {
  LogUtils.m_log_on_off = false
  LogUtils.log('before')
  vi.spyOn(PanelSubloadingControl.getInstance(), 'start').mockReturnValue()
  viewer.init()
  LogUtils.log('a', 1, 'b')
  LogUtils.error('wrong')
  expect([viewer.getLogsByType(ALL), viewer.getLogsByType(ERROR)]).toEqual([['a1b', 'wrong'], ['wrong']])
  for (let i = 0; i < 10_000; i++) LogUtils.log(i)
  expect([ALL, LOG].map(kind => viewer.getLogsByType(kind).length)).toEqual([9999, 9999])
  expect([viewer.getLogsByType(LOG)[0], viewer.getLogsByType(LOG).at(-1)]).toEqual(['1', '9999'])
})

test('the first view of a class counts as open until it is closed', () => {
  class View {}
  const [first, second] = [new View(), new View()]
  DebugTool.registerUI(View, first)
  DebugTool.registerUI(View, second)
  expect(DebugTool.unDestroyedScenes[0]).toBe(first)
  DebugTool.destroyUI(View)
  expect(DebugTool.unDestroyedScenes).toEqual([])
})
