import { themebox } from '@/modules/protocol/themebox'
import { ThemeBoxLevelTableData, ThemeBoxTableData } from '@/staticdata/shop'
import { DAY_SECONDS } from '@/utils/localDay'
import { settings } from '../content/settings'
import { THEME_BOX } from '../content/themeBox'
import { kept, keptFor, type Role, tell } from './roles'
import { rowOf, rowsOf } from './tables'
import { mondayOf, now, startOf, weekOf } from './time'
import { mapOf, numberMapOf } from './wire'

const weeks = (): number => rowOf(ThemeBoxTableData, THEME_BOX)!.lastTime / (7 * DAY_SECONDS)
const round = (): number => Math.floor(weekOf() / weeks())

export const themeBegin = (): number => startOf(mondayOf(round() * weeks()))
export const themeEnd = (): number => startOf(mondayOf((round() + 1) * weeks()))

export const themeBoxOf = keptFor('theme box', round, () => ({
  boxLevel: 1,
  boxExp: 0,
  isRecharge: false,
  isExtraRecharge: false,
  levelData: {} as Record<number, { isPrize?: boolean; isRechargePrize?: boolean }>,
  lastMedals: 0,
}))

/** The medals that are left to win grow back with time: all of them are there at this moment. */
const stock = kept('theme medals', () => ({ fullAt: 0 }))

export const themeLevel = (level: number): ThemeBoxLevelTableData | undefined =>
  rowsOf(ThemeBoxLevelTableData).find(row => row.boxID === THEME_BOX && row.boxLevel === level)

export const themeBoxData = (role: Role) => {
  const box = themeBoxOf(role)
  const times = { boxBeginTime: themeBegin(), boxEndTime: themeEnd(), medalsFullTime: stock(role).fullAt }
  return {
    entity: mapOf([
      [0, { ...box, ...times, boxID: THEME_BOX, levelData: numberMapOf(box.levelData) }] as const,
    ]),
  }
}

export const tellThemeBox = (role: Role): void =>
  tell(role, themebox.Role_SynThemeBoxData, { themeboxData: themeBoxData(role) })

/** Takes up to so many out of the stock, and gives how many there were. */
export function drawMedals(role: Role, wanted: number): number {
  const each = settings.theme_medal_refill_seconds.value
  const fullAt = Math.max(now(), stock(role).fullAt)
  const drawn = Math.min(wanted, settings.theme_medal_max_num.value - Math.ceil((fullAt - now()) / each))
  stock(role).fullAt = fullAt + drawn * each
  return drawn
}

export function addMedals(role: Role, count: number): void {
  const box = themeBoxOf(role)
  box.boxExp += count
  while (themeLevel(box.boxLevel + 1) && box.boxExp >= themeLevel(box.boxLevel)!.maxExp)
    box.boxExp -= themeLevel(box.boxLevel++)!.maxExp
  box.boxExp = Math.min(box.boxExp, themeLevel(box.boxLevel)!.maxExp)
  tellThemeBox(role)
}
