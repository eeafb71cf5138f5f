import { type Setting, settingOf } from '@/globals/settings'
import type { Drop } from '@/modules/item_datas/itemKinds'

/** Of a setting that reads "type,id,count". */
export function dropOfSetting<Name extends string>(name: Setting<Name>): Drop {
  const [dropType, dropID, dropNum] = settingOf(name)!.split(',').map(Number)
  return { dropType, dropID, dropNum }
}
