import { DropTableData } from '@/staticdata/items'
import type { DropRule } from '../../content/drops'
import { rulesOf } from '../../server/tables'

/** From now on the server's drop has no blanks. */
export function makeSure(dropId: number): void {
  const rule = rulesOf<DropRule>(DropTableData).find(({ id }) => id === dropId)!
  Object.assign(rule, { pool: rule.pool!.filter(({ gives }) => gives) })
}
