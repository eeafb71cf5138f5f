import { FightType } from '../../../src/modules/battle/base/fightTypes'
import {
  CSVBattleBossData,
  CSVPveBattleData,
  PveCampaignByScoreTableData,
} from '../../../src/staticdata/monsters'
import { PveCampaignTableData } from '../../../src/staticdata/pve'
import versus from '../../entries/named/versus'
import { waterPicture } from '../../grounds'
import { loadingScreens } from '../../loadingScreens'
import { bossSorts } from '../../monsters'
import { rows } from '../../rows'
import { bosses } from '../../skeletons/bosses'

/** Of the campaign, and of its battle row. */
const VERSUS = 1
const VERSUS_PATTERN = 1
/** Above every player's score. */
const ANY_SCORE = 1_000_000
/** The fight type of the rows for matches that have none of their own. */
const ANY_TYPE = 0

export const battles = rows(CSVPveBattleData, [
  {
    id: VERSUS,
    name: 'versus',
    pveXmlId: 'versus',
    mapTexture: waterPicture('lake'),
    mapTiledName: 'meadow.tmx',
    zhugongHp: 3,
  },
])

export const campaigns = rows(PveCampaignTableData, [
  { id: VERSUS, chapter: 1, campaignType: 1, pveDataID: VERSUS },
])

export const campaignsByScore = rows(PveCampaignByScoreTableData, [
  {
    campaignID: VERSUS,
    mode: VERSUS_PATTERN,
    typeVec: [FightType.ladder, ANY_TYPE],
    score: ANY_SCORE,
    scoreType: 1,
    ...loadingScreens.castle,
  },
])

const anyBoss = Object.values(bosses).map(({ id }) => id)

const bossesOf = (wave: number): number[] =>
  Object.entries(bosses).flatMap(([name, { id }]) =>
    bossSorts[name as keyof typeof bosses].fromWave <= wave ? id : [],
  )

export const bossDraws = rows(
  CSVBattleBossData,
  versus.map((_, i) => ({
    wave: i + 1,
    score: ANY_SCORE,
    showBossVec: anyBoss,
    randomBossVec: bossesOf(i + 1),
  })),
)
