import { PveFunctionTableData } from '../../../src/staticdata/skills'
import { rows } from '../../rows'

/** What an offline battle gives a player who brings nothing. It grants nothing either. */
export const offlineFunction = rows(PveFunctionTableData, [{ id: 1001, type: 1 }])
