import { AWAKENING_COST } from '../../src/modules/game_breaktrough/trialRules'
import { CSVPveBattleData } from '../../src/staticdata/monsters'
import { CSVRoguelikeBattleData, PveCampaignTableData, PveChapterTableData } from '../../src/staticdata/pve'
import { chapterPicture, chapters, trialField } from '../braveTrials'
import { drops } from '../drops'
import { Chest, diamonds, gold } from '../prizes'
import { item, rows } from '../rows'

// The expedition: short battles in the lands of the brave trials, two campaigns to a chapter.

const GATES = 4
const CHAPTERS = [1, 2, 3]
const SECONDS = { plain: 60, boss: 120 }

/** The power with which a plain player holds a gate, as battles have shown. Bosses and the elite track ask for much more. */
const powerFor = (land: number, isBoss: boolean, isElite: boolean): number => {
  if (!isBoss && !isElite) return 600 + 200 * land
  return 1000 * land + (isBoss && isElite ? 4000 : 0)
}

const battleOf = (land: number, isBoss: boolean): number => 858700 + 10 * land + Number(isBoss)
const dropOf = (land: number, isFirst: boolean): number => 758700 + 10 * land + Number(isFirst)
const both = chapters.flatMap(({ id }) => [false, true].map(is => ({ land: id, is })))

export const chapterRows = rows(
  PveChapterTableData,
  CHAPTERS.map(id => ({
    id,
    bonus1: [gold(500 * id)],
    bonus2: [item(AWAKENING_COST.dropID, 5 * id)],
    bonus3: [diamonds(30 * id)],
    itemRewardId: Chest.magic,
    itemRewardNumber: 1,
  })),
)

export const campaigns = rows(
  PveCampaignTableData,
  chapters.map(({ id: land }) => ({
    id: 858700 + land,
    chapter: Math.ceil(land / 2),
    campaignType: 1,
    picture: chapterPicture(land),
    pveDataID: battleOf(land, false),
    lvInfo: Array.from({ length: GATES }, (_, lv) => {
      const isBoss = lv === GATES - 1
      return {
        lv,
        lvTitle: `trial_chapter_${land}`,
        minAbility: powerFor(land, isBoss, false),
        needAbility: powerFor(land, isBoss, true),
        challenge: 75 + 12 * lv + 5 * land,
        costPower: 5,
        dropId: dropOf(land, false),
        dropIdFirst: dropOf(land, true),
        isBoss: Number(isBoss),
        pveDataId: battleOf(land, isBoss),
      }
    }),
  })),
)

export const battles = rows(
  CSVPveBattleData,
  both.map(({ land, is }) => ({
    id: battleOf(land, is),
    ...trialField(land),
    ...(!is && { pveXmlId: `trial_plain_${land}` }),
  })),
)

export const limits = rows(
  CSVRoguelikeBattleData,
  both.map(({ land, is }) => ({ id: battleOf(land, is), maxFightTime: is ? SECONDS.boss : SECONDS.plain })),
)

export const prizes = drops(
  both.map(({ land, is }) => ({
    id: dropOf(land, is),
    sure: [is ? diamonds(5 + land) : gold(60 + 30 * land)],
  })),
)
