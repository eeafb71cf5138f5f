import { BagKind, ItemType } from '../../src/modules/item_datas/itemKinds'
import { ItemHeroTableData } from '../../src/staticdata/heroes'
import { ItemTableData } from '../../src/staticdata/items'
import { BattleArrayTableData } from '../../src/staticdata/towers'
import { relics } from '../equipment'
import { allHeroes, Job, jobIcon } from '../heroes'
import { awakenedIcon, growthColumns, heroSource } from '../heroGrowth'
import { heroPartners } from '../heroPartners'
import { ratesOf } from '../heroRatings'
import { unlockGradeOf } from '../heroUnlocks'
import { itemIcon } from '../items'
import { PopWords } from '../popWords'
import { rows } from '../rows'
import type { WordKey } from '../words'

// Heroes as the player owns them. A hero's item, its row and its figure have the same id.

/** Further cards of a hero lie on its stack, and pay for its levels. */
export const heroItems = rows(
  ItemTableData,
  allHeroes.map(({ id, quality }) => ({
    id,
    quality,
    type: ItemType.hero,
    bag: BagKind.heroes,
    canStacking: true,
    name_word: `hero_name_${id}` as WordKey,
    source_word: heroSource(quality),
    info_word: `hero_info_${id}` as WordKey,
    icon: itemIcon(id),
    icon_small: itemIcon(id),
    superAwakenIcon: awakenedIcon(id),
    superAwakenIconSmall: awakenedIcon(id),
  })),
)

export const heroRows = rows(
  ItemHeroTableData,
  allHeroes.map(({ id, name, quality, job, attack, interval, element, gender, baseAttr }) => ({
    id,
    heroID: id,
    heroJob: job,
    helperLevelUpType: job === Job.support ? job : Job.warrior,
    helperMixType: job === Job.support ? job : Job.warrior,
    txt_professional_info: `utils_job_${job}` as const,
    professional_icon_small: jobIcon(job),
    strName: name,
    heroSkinGroupID: 1,
    heroIntroduce: `hero_info_${id}` as WordKey,
    matchHeroID: heroPartners[name].map(partner => allHeroes.find(hero => hero.name === partner)!.id),
    ...ratesOf(name),
    ...growthColumns({ id, quality, job, attack, interval, element }),
    buidePopWordGroup: [PopWords.built[job - 1]],
    mixPopWordGroup: [PopWords.merged[job - 1]],
    levelUpPopWordGroup: PopWords.levelled,
    startUsing: 1,
    hasEquip: true,
    hasEquipment: relics.some(({ heroId }) => heroId === id),
    unlockGrade: unlockGradeOf(name),
    gender,
    baseAttr,
  })),
)

export const lineUps = rows(
  BattleArrayTableData,
  [1, 2, 3, 4, 5].map(id => ({ arrayID: id, teamId: id, order: id, canDefine: true, showFightValue: 1 })),
)
