import type { Given } from '@/common/net/Message'
import { type Drop, DropType, ItemId } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import { themebox } from '@/modules/protocol/themebox'
import { ItemEffectTableData } from '@/staticdata/items'
import { ThemeBoxLevelTableData } from '@/staticdata/shop'
import { sumOf } from '@/utils/sumOf'
import { settings } from '../content/settings'
import { themeOfSeason } from '../content/themeBox'
import { countOf } from './bag'
import { kept } from './kept'
import { mailLeft } from './prizes'
import { type Role, tell } from './roles'
import { keptForSeason, seasonBegin, seasonEnd, seasonOf, seasonRow } from './seasons'
import { rowOf, rowsOf } from './tables'
import { now } from './time'
import { mapOfOne, numberMapOf } from './wire'

/** The box begins and ends with the zone's season. */

const newBox = () => ({
  boxLevel: 1,
  boxExp: 0,
  isRecharge: false,
  isExtraRecharge: false,
  levelData: {} as Record<number, { isPrize?: boolean; isRechargePrize?: boolean }>,
  lastMedals: 0,
})

type Box = ReturnType<typeof newBox>

/** What is reached on the free track, or on those that the role has bought. */
export const themePrizes =
  (mark: 'isPrize' | 'isRechargePrize') =>
  (_: Role, { boxLevel, isRecharge, isExtraRecharge, levelData }: Box, season: number) => {
    const theme = themeOfSeason(seasonRow(season).id)
    const rows = rowsOf(ThemeBoxLevelTableData).filter(row => row.boxID === theme && row.boxLevel <= boxLevel)
    // The last levels have no free prize, and a pass of their own.
    const hasPass = ({ prize }: ThemeBoxLevelTableData) => (prize.length ? isRecharge : isExtraRecharge)
    return {
      prizes:
        mark === 'isPrize'
          ? rows.map(row => ({ key: row.boxLevel, prize: row.prize }))
          : rows.filter(hasPass).map(row => ({ key: row.boxLevel, prize: row.rechargePrize })),
      taken: {
        includes: (level: number) => !!levelData[level]?.[mark],
        push(level: number) {
          levelData[level] = { ...levelData[level], [mark]: true }
        },
      },
    }
  }

export const themeBoxOf = keptForSeason(
  'theme box',
  newBox,
  mailLeft('themebox_title', themePrizes('isPrize'), themePrizes('isRechargePrize')),
)

/** The medals that are left to win grow back with time: all of them are there at this moment. */
const stock = kept('theme medals', () => ({ fullAt: 0 }))

export const themeOf = (role: Role): number => themeOfSeason(seasonOf(role).id)

export const themeLevel = (role: Role, level: number): ThemeBoxLevelTableData | undefined =>
  rowsOf(ThemeBoxLevelTableData).find(row => row.boxID === themeOf(role) && row.boxLevel === level)

export const themeBoxData = (role: Role) => {
  const box = themeBoxOf(role)
  const times = {
    boxBeginTime: seasonBegin(role),
    boxEndTime: seasonEnd(role),
    medalsFullTime: stock(role).fullAt,
  }
  return {
    entity: mapOfOne({ ...box, ...times, boxID: themeOf(role), levelData: numberMapOf(box.levelData) }),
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

/** The card doubles what battles bring. */
export const withCard = (role: Role, medals: number): number =>
  countOf(role, ItemId.doubleMedalCard)
    ? medals * (1 + rowOf(ItemEffectTableData, ItemId.doubleMedalCard)!.effectDropMul)
    : medals

/** What a battle pays whose prize holds medals itself. */
export const prizeWithCard = (role: Role, prize: readonly Drop[]): Drop[] =>
  prize.map(drop =>
    drop.dropType === DropType.themeMedals ? { ...drop, dropNum: withCard(role, drop.dropNum) } : drop,
  )

/** By a battle that has just been paid, those in its prize included. */
export function medalsWon(
  role: Role,
  { sociatyWar, bossRewardOrder }: Given<PTCL_S_Role_FightBalance>,
): number {
  const prizes = [sociatyWar?.values[0]?.prize, bossRewardOrder?.values[0]?.prize].flatMap(
    prize => prize ?? [],
  )
  const inPrize = prizes.map(drop => (drop?.dropType === DropType.themeMedals ? (drop.dropNum ?? 0) : 0))
  return themeBoxOf(role).lastMedals + withCard(role, sumOf(inPrize))
}

export function addMedals(role: Role, count: number): void {
  const box = themeBoxOf(role)
  box.boxExp += count
  while (themeLevel(role, box.boxLevel + 1) && box.boxExp >= themeLevel(role, box.boxLevel)!.maxExp)
    box.boxExp -= themeLevel(role, box.boxLevel++)!.maxExp
  box.boxExp = Math.min(box.boxExp, themeLevel(role, box.boxLevel)!.maxExp)
  tellThemeBox(role)
}
