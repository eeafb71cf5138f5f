import { expect, test, vi } from 'vitest'
import { browser } from '@/engine/browser'
import { GameConfig } from '@/globals/GameConfig'
import { tellPage } from '@/globals/PageGlobals'
import { VOServe } from './VOServe'

const serve = Object.assign(new VOServe(), { serveIP1: 'safe', port1: '443', serveIP2: 'plain', port2: '80' })

test.each([
  ['http:', false, true, false, 'plain:80'],
  ['https:', false, false, false, 'safe:443'],
  ['', true, true, false, 'safe:443'],
  ['', true, false, false, 'plain:80'],
  ['http:', false, false, true, 'safe:80'],
])('page "%s", app %s, release %s, iOS switch %s: %s', (protocol, isApp, isRelease, byIOS, address) => {
  vi.spyOn(browser, 'protocol', 'get').mockReturnValue(protocol)
  browser.isConchApp = isApp
  tellPage({ __isReleaseMode: isRelease })
  GameConfig.gameLoginByIOS = byIOS
  expect(`${serve.serveIP}:${serve.port}`).toBe(address)
})
