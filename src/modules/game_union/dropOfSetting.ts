import type { Setting } from '@/globals/settings'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { settingText } from '@/modules/utils/setting'

/** Of a setting that reads "type,id,count". */
export function dropOfSetting<Name extends string>(name: Setting<Name>): Drop {
  const [dropType, dropID, dropNum] = settingText(name).split(',').map(Number)
  return { dropType, dropID, dropNum }
}
