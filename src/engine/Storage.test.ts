import { afterEach, expect, test, vi } from 'vitest'
import { browser } from './browser'
import { DeviceStorage } from './Storage'

afterEach(() => vi.restoreAllMocks())

test('tells an empty text from none, and what a full device refused lasts as long as the page', () => {
  const kept = new Map<string, string>()
  let full = false
  vi.spyOn(browser, 'localStorage', 'get').mockReturnValue({
    getItem: (key: string) => kept.get(key) ?? null,
    setItem(key: string, text: string) {
      if (full) throw new DOMException('full', 'QuotaExceededError')
      kept.set(key, text)
    },
  } as Storage)
  const storage = new DeviceStorage()
  expect(storage.getItem('a')).toBeUndefined()
  storage.setItem('a', '')
  expect(storage.getItem('a')).toBe('')
  full = true
  storage.setItem('a', 'new')
  expect(storage.getItem('a')).toBe('new')
  expect(new DeviceStorage().getItem('a')).toBe('')
  full = false
  storage.setItem('a', 'newer')
  expect(new DeviceStorage().getItem('a')).toBe('newer')
})
