import { expect, test, vi } from 'vitest'
import { browser } from '@/engine/browser'
import { tellPage } from '@/globals/PageGlobals'
import { ServeType, VOServe } from './VOServe'
import { VOServeControl } from './VOServeControl'

const zone = (known: Partial<VOServe>): VOServe => Object.assign(new VOServe(), known)

test.each([
  ['a newcomer', '', '', 3],
  ['a newcomer whom somebody of zone 2 has invited', '1002000007', '', 2],
  ['a player of zone 1 whom they have invited', '1002000007', 'Mia', 1],
])('%s', (_who, __shareDeedFriendMasterID, rolename, begins) => {
  vi.spyOn(browser, 'address', 'get').mockReturnValue('https://game/')
  tellPage({ __shareDeedFriendMasterID })
  const store = new VOServeControl()
  const servers = [{ zoneid: 1, rolename }, { zoneid: 2 }, { zoneid: 3, type: ServeType.recommended }]
  store.parseServerList({ servers: servers.map(zone) })
  expect(store.m_zone).toBe(begins)
})
