import { DropTableData } from '@/staticdata/items'
import type { DropRule } from '../../content/drops'
import { rulesOf } from '../../server/tables'

/** From now on the server's drop has no blanks; with an item, it draws nothing else. */
export function makeSure(dropId: number, itemId?: number): void {
  const rule = rulesOf<DropRule>(DropTableData).find(({ id }) => id === dropId)!
  const isWanted = (gives: unknown): boolean =>
    itemId ? (gives as { dropID?: number } | undefined)?.dropID === itemId : !!gives
  Object.assign(rule, { pool: rule.pool!.filter(({ gives }) => isWanted(gives)) })
}
