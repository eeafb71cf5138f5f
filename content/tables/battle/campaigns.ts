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

/** Each is a campaign and its battle row. The waves are the same everywhere. */
const arenas = [
  { id: 1, water: 'lake' },
  { id: 2, water: 'rapids' },
  { id: 3, water: 'fjord' },
  { id: 4, water: 'royal' },
] as const
const [lake, rapids, fjord, royal] = arenas
const VERSUS_PATTERN = 1
/** Whose score decides where two players meet. */
const Judged = { lower: 1, higher: 2 } as const
/** Above every player's score. */
const ANY_SCORE = 1_000_000
/** The fight type of the rows for matches that have none of their own. */
const ANY_TYPE = 0

export const battles = rows(
  CSVPveBattleData,
  arenas.map(({ id, water }) => ({
    id,
    name: 'versus',
    pveXmlId: 'versus',
    mapTexture: waterPicture(water),
    mapTiledName: 'meadow.tmx',
  })),
)

export const campaigns = rows(
  PveCampaignTableData,
  arenas.map(({ id }) => ({ id, chapter: 1, campaignType: 1, pveDataID: id })),
)

const versusRow = { mode: VERSUS_PATTERN, ...loadingScreens.castle }
/** A duel of whole line-ups, or of one hero group against another. */
const leagueForms = [0, 1].flatMap(arrayGroup => [0, 1].map(banpick => ({ arrayGroup, banpick })))

export const campaignsByScore = rows(PveCampaignByScoreTableData, [
  ...(
    [
      [lake, 800],
      [rapids, 2000],
      [fjord, ANY_SCORE],
    ] as const
  ).map(([{ id }, score]) => ({
    ...versusRow,
    campaignID: id,
    typeVec: [FightType.ladder, ANY_TYPE],
    score,
    scoreType: Judged.lower,
  })),
  ...leagueForms.map(form => ({
    ...versusRow,
    ...form,
    campaignID: royal.id,
    typeVec: [FightType.kingsLeague, FightType.foreverResound],
    score: ANY_SCORE,
    scoreType: Judged.higher,
  })),
])

const bossesOf = (wave: number): number[] =>
  Object.entries(bosses).flatMap(([name, { id }]) =>
    bossSorts[name as keyof typeof bosses].fromWave <= wave ? id : [],
  )

export const bossDraws = rows(
  CSVBattleBossData,
  versus.map((_, i) => ({
    wave: i + 1,
    score: ANY_SCORE,
    randomBossVec: bossesOf(i + 1),
  })),
)
