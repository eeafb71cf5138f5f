import { browser } from './browser'

/** Small texts kept on the device by key. Where the device keeps nothing, they last as long as the page. */
export class DeviceStorage {
  private readonly unsaved = new Map<string, string>()

  /** The stored text, which may be empty; undefined: nothing is stored. */
  getItem(key: string): string | undefined {
    return this.unsaved.get(key) ?? browser.localStorage?.getItem(key) ?? undefined
  }

  setItem(key: string, text: string): void {
    try {
      if (!browser.localStorage) throw new Error('no storage')
      browser.localStorage.setItem(key, text)
      this.unsaved.delete(key)
    } catch {
      // The browser's store is full, or forbidden: it lasts as long as the page.
      this.unsaved.set(key, text)
    }
  }

  /** Whether the device has kept the text: it will be there when the page is opened again. */
  lasts(key: string): boolean {
    return !this.unsaved.has(key)
  }
}

export const storage = new DeviceStorage()
