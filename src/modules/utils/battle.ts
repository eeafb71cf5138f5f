import { fromTables } from '@/staticdata/fromTables'
import {
  AIEmojiGroupTableData,
  CSVBattleBossData,
  CSVTrapData,
  FightChatWordTypeTableData,
  PvePopWordTableData,
} from '@/staticdata/monsters'
import { SoundConfig } from '@/staticdata/player'
import { BattleArrayTableData, HelperConfigTableData } from '@/staticdata/towers'
import { LogUtils } from '@/utils/LogUtils'
import { lastOf, listBy, reachedInTurn, rising, rowBy, rowsBy, rowsOf } from './shapes'

export class AIEmojiGroupTableDataUtils {
  static readonly getDataByGroup = rowBy(AIEmojiGroupTableData, 'groupID')
}

export class CSVBattleBossDataUtils {
  static readonly getAllDataArray = rowsOf(CSVBattleBossData)

  /** For players of this score, the first row of each wave. */
  static getBossArrayByScore(score: number): CSVBattleBossData[] {
    const taken: CSVBattleBossData[] = []
    for (const row of CSVBattleBossDataUtils.getAllDataArray())
      if (row.score > score && row.wave !== lastOf(taken)?.wave) taken.push(row)
    return taken
  }

  /** A wave without a row of its own gets the last one, so that it still has a boss. */
  static getBossDataByWaveAndScore(wave: number, score: number): CSVBattleBossData | undefined {
    const rows = CSVBattleBossDataUtils.getAllDataArray()
    const found = rows.find(row => row.wave === wave && row.score > score)
    if (!found) LogUtils.error(`随机boss配置错误：wave:${wave} score:${score}`)
    return found ?? lastOf(rows)
  }
}

export class CSVTrapDataUtils {
  private static readonly known = fromTables(() => new Map<string, readonly number[]>())

  /** Where on a path of this length the trap may stand. */
  static getTrapDistanceVectorByID(trapId: number, length: number): readonly number[] {
    const known = CSVTrapDataUtils.known()
    const key = `${trapId}_${length}`
    if (!known.has(key)) known.set(key, placesOf(CSVTrapData.getData(trapId), length))
    return known.get(key)!
  }
}

function placesOf(trap: CSVTrapData | undefined, length: number): readonly number[] {
  if (!trap) return []
  const { forbiddenStart, forbiddenEnd, interval } = trap
  const places = Array.from({ length }, (_, place) => place)
  return places.filter(p => p >= forbiddenStart && p <= length - forbiddenEnd && p % interval === 0)
}

export class HelperConfigTableDataUtils {
  private static readonly byId = rising(HelperConfigTableData, 'id')

  /** How the helper plays a board of so many heroes. */
  static getHelperDataByHeroNum(heroes: number): HelperConfigTableData | undefined {
    return reachedInTurn(HelperConfigTableDataUtils.byId(), 'heroNum', heroes)
  }
}

export class PvePopWordTableDataUtils {
  static readonly getDataByGroup = rowsBy(PvePopWordTableData, 'groupID')
}

export class FightChatWordTypeTableDataUtils {
  static readonly getWordArrayByType = listBy(FightChatWordTypeTableData, 'type')
}

export class SoundConfigUtils {
  static readonly getAllSoundConfigList = rowsOf(SoundConfig)
  static readonly getSoundConfigById = rowBy(SoundConfig, 'id')

  static getSoundConfigUrlById(id: number): string {
    return SoundConfigUtils.getSoundConfigById(id)?.url ?? ''
  }
}

/** Array ids up to here are their own team ids. */
const ORDINARY_ARRAYS = 5
const ofFightType = rowsBy(BattleArrayTableData, 'fightType')

export class BattleArrayTableDataUtils {
  static readonly getBattleArrayListByGroup = listBy(BattleArrayTableData, 'arrayGroup')

  static getArrayIDByFightType(fightType: number): readonly BattleArrayTableData[] | undefined {
    return fightType ? ofFightType(fightType) : undefined
  }

  /** The array of a team; a fight type with a single array without a team has it for all. */
  static getArrayIDByFightTypeIdx(fightType: number, teamId = 0): BattleArrayTableData | undefined {
    const rows = BattleArrayTableDataUtils.getArrayIDByFightType(fightType)
    return rows?.find(row => (row.teamId ? row.teamId === teamId : rows.length < 2))
  }

  static parseBattleArrayToIdx(arrayId: number): number {
    return arrayId <= ORDINARY_ARRAYS ? arrayId : (BattleArrayTableData.getData(arrayId)?.teamId ?? 0)
  }
}
