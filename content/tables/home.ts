import { EntranceId } from '../../src/modules/homepage/areabtn/EntranceId'
import { PopType } from '../../src/modules/homepage/PopType'
import { ButtonAreaTableData, PopSceneTableData } from '../../src/staticdata/home'
import { EvolutionHandbookTableData } from '../../src/staticdata/looks'
import { entrancePicture, entrances } from '../entrances'
import { handbook, handbookPicture } from '../handbook'
import { rows } from '../rows'
import type { WordKey } from '../words'

const namesOf = <T extends object>(things: T) => Object.keys(things) as (keyof T)[]

export const entranceRows = rows(
  ButtonAreaTableData,
  namesOf(entrances).map(name => {
    const { icon: _, ...look } = entrances[name]
    const btnName: WordKey = `entrance_${name}`
    return { ...look, id: EntranceId[name], btnName, url: entrancePicture(name) }
  }),
)

/** In the order in which they greet the player. Offers don't come on top of each other. */
export const popUps = rows(
  PopSceneTableData,
  [
    { type: PopType.accountDeletion },
    { type: PopType.reward },
    { type: PopType.serverClock },
    { type: PopType.comeback },
    { type: PopType.feedAlert },
    { type: PopType.statueChange },
    { type: PopType.seasonInfo },
    { type: PopType.monthSignIn },
    { type: PopType.howToWin },
    { type: PopType.runeConvert },
    { type: PopType.luckyTime },
    { type: PopType.firstCharge, mutexType: [PopType.comeback, PopType.luckyTime] },
    { type: PopType.flashSale, mutexType: [PopType.comeback, PopType.luckyTime, PopType.firstCharge] },
    {
      type: PopType.anniversary,
      mutexType: [PopType.comeback, PopType.luckyTime, PopType.firstCharge, PopType.flashSale],
    },
    { type: PopType.addToDesktop },
    { type: PopType.community, mutexType: [PopType.addToDesktop] },
    { type: PopType.linkApp, mutexType: [PopType.addToDesktop, PopType.community] },
  ].map((row, i) => ({ id: i + 1, ...row })),
)

export const handbookRows = rows(
  EvolutionHandbookTableData,
  namesOf(handbook).map((name, i) => ({
    id: i + 1,
    icon: handbookPicture(name),
    title: `handbook_${name}` as const,
    details: `handbook_${name}_details` as const,
  })),
)
