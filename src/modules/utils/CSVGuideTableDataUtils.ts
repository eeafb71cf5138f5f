import { CSVGuideLevelTableData, CSVGuidePlanTableData, CSVGuideTableData } from '@/staticdata/guide'
import { type RowClass, type Rows, source } from '@/staticdata/table'
import { game } from './game'
import { grouped, lastOf, rowsOf } from './shapes'

/** The plan names the tables that hold the player's guides. */
export class CSVGuidePlanTableDataUtils {
  static readonly getAllData = rowsOf(CSVGuidePlanTableData)

  static getPlanTableData(): CSVGuidePlanTableData | undefined {
    return CSVGuidePlanTableData.getData(game.guidePlanID())
  }

  static parseAllLevelTableData(): Rows<CSVGuideLevelTableData> {
    return rowsOfPlan(CSVGuideLevelTableData, CSVGuidePlanTableDataUtils.getPlanTableData()?.levelTableData)
  }

  static parseAllGuideTableData(): Rows<CSVGuideTableData> {
    return rowsOfPlan(CSVGuideTableData, CSVGuidePlanTableDataUtils.getPlanTableData()?.guideTableData)
  }
}

const NONE = Object.freeze({})

const rowsOfPlan = <Row>(rowClass: RowClass & (new () => Row), block: string | undefined): Rows<Row> =>
  block ? source.from.parseAllData(rowClass, block) : NONE

export class CSVGuideLevelTableDataUtils {
  static getAllData(): CSVGuideLevelTableData[] {
    return Object.values(CSVGuidePlanTableDataUtils.parseAllLevelTableData())
  }
}

type Step = CSVGuideTableData

const FORCED = 1
const FREE = 0
const END_GUIDE = 39
/** Guides from here on belong to no line. */
const FIRST_OF_NO_LINE = 1000
/** A record of progress is so many times the guide's id, and the step on top. */
export const PER_GUIDE = 100

/** Steps by guide, as the lines know them, and the table that they stand in. */
let told: { readonly table: Rows<Step>; readonly guides: Readonly<Record<string, Step[]>> } | undefined

/** The steps of the player's guides, and which guide comes next. */
export class CSVGuideTableDataUtils {
  /** A guide's steps in their order. */
  static getGuideTableDatas(guideId: number): readonly Step[] | undefined {
    const table = CSVGuidePlanTableDataUtils.parseAllGuideTableData()
    if (told?.table !== table) told = { table, guides: tellLines(Object.values(table)) }
    return told.guides[guideId]
  }

  static sortGuideBySubid(a: Step, b: Step): number {
    return a.subid - b.subid
  }

  static sortGuideBySortIndex(a: Step, b: Step): number {
    return a.sortIndex - b.sortIndex || a.subid - b.subid
  }

  /** 1 for a guide of the forced line, 0 for one of the other. */
  static getTypeGuideLineByGuideId(guideId: number): number {
    return !game.guide.forced?.getIsContain(guideId) && game.guide.free?.getIsContain(guideId) ? FREE : FORCED
  }

  static getSubAllDone(guideId: number, step: number): boolean {
    return lastOf(CSVGuideTableDataUtils.getGuideTableDatas(guideId))?.subid === step
  }

  static getFirstElement(guideId: number): Step | undefined {
    return CSVGuideTableDataUtils.getGuideTableDatas(guideId)?.[0]
  }

  /** The guide to run, from the progress of both lines. Both are told their guides anew. */
  static getRealGuideId(forcedRecord: number, freeRecord = 0): number {
    told = undefined
    CSVGuideTableDataUtils.getGuideTableDatas(-1)
    const { guide } = game
    guide.allDone = guideOf(forcedRecord) >= guide.endGuideId
    guide.free?.resetFinishedIds(freeRecord)
    const forced = guideOf(forcedRecord) || (guide.forced?.getFirstGuideId() ?? 0)
    const running = forced > 0 ? forced : freeGuide(freeRecord)
    const connection = CSVGuideTableDataUtils.getFirstElement(running)?.connectid ?? 0
    return connection > 0 ? guide.connected(connection) : running
  }
}

const guideOf = (record: number): number => Math.floor(record / PER_GUIDE)

function freeGuide(record: number): number {
  const line = game.guide.free
  const id = guideOf(record) || (line?.getFirstGuideId() ?? 0)
  const done = id > 0 && CSVGuideTableDataUtils.getSubAllDone(id, record % PER_GUIDE)
  return done ? (line?.getNextGuideId(id) ?? 0) : id
}

function tellLines(steps: readonly Step[]): Readonly<Record<string, Step[]>> {
  const end = steps.findLast(step => step.guideType === END_GUIDE)
  if (end) game.guide.endGuideId = end.guideid
  const ordered = steps.toSorted(CSVGuideTableDataUtils.sortGuideBySortIndex)
  const ids = (line: Step[]) =>
    [...new Set(line.map(step => step.guideid))].filter(id => id < FIRST_OF_NO_LINE)
  game.guide.free?.getIds(ids(ordered.filter(step => !step.isForce)))
  game.guide.forced?.getIds(ids(ordered.filter(step => step.isForce)))
  return grouped(steps.toSorted(CSVGuideTableDataUtils.sortGuideBySubid), step => step.guideid)
}
