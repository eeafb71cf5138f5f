import { browser } from '@/engine/browser'
import { storage } from '@/engine/Storage'
import { isOverseas } from '@/globals/PageGlobals'
import { texts } from '@/uikit/texts'
import { single } from '@/utils/single'

const CHINESE = 0
const ENGLISH = 1
const STORAGE_KEY = 'LANGUE_STORAGE_KEY_TESSIK'

/** The language, settled once at start; another one takes effect after a restart. */
export class LanguageContorl {
  static readonly getInstance = single(() => new LanguageContorl())
  /** The folder of the Chinese pictures; their addresses name it in every language. */
  static readonly LANGUAGE_REOURCE_URL = '__wordDynamics/'

  readonly LANGUAGE_STORAGE_KEY = STORAGE_KEY
  private _languageType: number

  constructor() {
    const stored = storage.getItem(this.LANGUAGE_STORAGE_KEY)
    const usual = isOverseas() ? ENGLISH : CHINESE
    this._languageType = stored ? Number.parseInt(stored, 10) : usual
    texts.language = this._languageType === ENGLISH ? 1 : 0
  }

  /** At the first visit, the browser's language counts as the player's choice. */
  static takeBrowserLanguage(): void {
    if (!browser.language || storage.getItem(STORAGE_KEY)) return
    storage.setItem(STORAGE_KEY, String(/^zh\b/i.test(browser.language) ? CHINESE : ENGLISH))
  }

  /** 0 Chinese, 1 English. */
  get LanguageType(): number {
    return this._languageType
  }

  /** The column of the word table. */
  getLanguageWordKey(): 'ch' | 'en' {
    return this._languageType === ENGLISH ? 'en' : 'ch'
  }

  /** The pack of the words in this language that show before the login, and of the little else that the title needs. */
  get wordsFile(): string {
    return `cfg/words_${this.getLanguageWordKey()}.data`
  }

  /** All other words. */
  get moreWordsFile(): string {
    return `cfg/more_words_${this.getLanguageWordKey()}.data`
  }

  /** The address of a web service, asked to answer in this language. */
  asking(url: string): string {
    return `${url}${url.includes('?') ? '&' : '?'}language=${this.getLanguageWordKey()}`
  }

  getResourceUrl(): string {
    return this._languageType === ENGLISH ? '__wordDynamics_en/' : LanguageContorl.LANGUAGE_REOURCE_URL
  }

  /** Remembers the choice and restarts the game. */
  SetLanguageType(type: number): void {
    this._languageType = type
    storage.setItem(this.LANGUAGE_STORAGE_KEY, String(type))
    browser.reload()
  }
}
