/*
 * Collects the table rows of what each side brings into battle and passes on the strength limits
 * among them. `initServerData` resolves each side's ids into `functions`, which `getSubMapByType`
 * filters and `reset` grants from, so it has to run before `reset`. The battle's mode must be set
 * before that too, because it decides which sub-row an id leads to.
 */
import { game } from '@/modules/utils/game'
import {
  PveFunctionAwakenTableData,
  PveFunctionEquipMoreLevelTableData,
  PveFunctionStrengthTableData,
  PveFunctionTableData,
} from '@/staticdata/skills'
import { single } from '@/utils/single'
import { NetMod, Side } from '../../base/kinds'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { VOPveStrengthLimitControl } from '../strength_limit/VOPveStrengthLimitControl'

/** The tables that a function's `type` points into. */
const SUB_TABLES = {
  1: (id: number) => PveFunctionStrengthTableData.getData(id),
  2: (id: number) => PveFunctionAwakenTableData.getData(id),
  3: (id: number) => PveFunctionEquipMoreLevelTableData.getData(id),
}
type FunctionType = keyof typeof SUB_TABLES
type SubRow<Type extends FunctionType> = NonNullable<ReturnType<(typeof SUB_TABLES)[Type]>>

const STRENGTH = 1
/** The source of the strength limits that functions add. */
const FROM_FUNCTIONS = 5
/** What the home side has in an offline battle to which it brings nothing. */
const OFFLINE_FUNCTION = 1001

/** What the players bring besides their heroes: gems, equipment, their trainer's skills. */
export class VOPveFunctionControl {
  static readonly getInstance = single(() => new VOPveFunctionControl())

  private functions: { readonly side: number; readonly type: number; readonly row: object }[] = []

  initServerData(): void {
    const battle = VOPveControl.getInstance()
    this.functions = []
    for (const side of [Side.home, Side.away]) {
      const { pveFunctions } = battle.getPlayerInfoByCamp(battle.getCampByHomeAway(side)).roleInfo
      // Stands in only where the list is missing. A list that is present but empty stays empty.
      const usual = battle.netMod === NetMod.offline && side === Side.home ? [OFFLINE_FUNCTION] : []
      this.initFunctionsData(pveFunctions ?? usual, side)
    }
  }

  /**
   * Adds to what is already held, so the same id given twice counts twice. An id without a row is
   * hinted and skipped, and the rest still go in.
   */
  initFunctionsData(ids: readonly number[], side: number): void {
    for (const id of ids) {
      const main = PveFunctionTableData.getData(id)
      if (!main) game.hintError(`PveFunctionTableData未找到:${id}`)
      const subId = main && this.getSubIDByFigthType(main)
      // A sub id of 0 means that the function has no effect in this mode, so it is passed over
      // without a hint.
      if (!main || !subId) continue
      // The cast doesn't check the table's value. A type that `SUB_TABLES` lacks gives undefined
      // here and ends in the hint below.
      const row = SUB_TABLES[main.type as FunctionType]?.(subId)
      if (row) this.functions.push({ side, type: main.type, row })
      else game.hintError(`PveFunctionTableData子表未找到:${subId}`)
    }
  }

  /**
   * Gives 0 in a mode that the row disables. Otherwise an id meant for the mode goes first, and 0
   * there falls back to `battleSubID`: in a duel match, a `duelMatchSubID` of 0 with a
   * `battleSubID` of 7 gives 7.
   */
  getSubIDByFigthType(row: PveFunctionTableData): number {
    const battle = VOPveControl.getInstance()
    if (row.disableType.includes(battle.typeMod)) return 0
    if (battle.isCooperationMod())
      return (battle.isDuelMatchMod() ? row.duelMatchSubID : row.cooprationSubID) || row.battleSubID
    return (battle.isRoguelikeMod() && row.roguelikeSubID) || row.battleSubID
  }

  /**
   * The cast holds because each row is stored with the type whose table it was read from.
   */
  getSubMapByType<Type extends FunctionType>(side: number, type: Type): SubRow<Type>[] {
    return this.functions
      .filter(one => one.side === side && one.type === type)
      .map(one => one.row as SubRow<Type>)
  }

  /**
   * Each call grants the limits again, and `destroy` here doesn't take back what was granted.
   */
  reset(): void {
    for (const side of [Side.home, Side.away])
      for (const id of this.getSubMapByType(side, STRENGTH).flatMap(row => row.strengthLimitVec))
        VOPveStrengthLimitControl.getInstance().addStrength(FROM_FUNCTIONS, id, side)
  }

  destroy(): void {
    this.functions = []
  }
}
