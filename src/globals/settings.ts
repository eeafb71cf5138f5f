import { fromTables } from '@/staticdata/fromTables'
import { ConfigIntTableData } from '@/staticdata/player'
import type { Known } from '@/utils/Known'
import { LogUtils } from '@/utils/LogUtils'
import type { SettingName } from '../../content/settings'

export type Setting<Name> = Known<Name, SettingName, 'This value is missing in content/settings'>

const values = fromTables(
  () => new Map(Object.values(ConfigIntTableData.parseAllData()).map(({ name, value }) => [name, value])),
)

/** A value that tunes the game, as it is written. Nothing, and logged, for a name that is missing. */
export function settingOf<Name extends string>(name: Setting<Name>): string | undefined {
  const value = values().get(name)
  if (value === undefined) LogUtils.error('ConfigIntTableData配置无效name', name)
  return value
}
