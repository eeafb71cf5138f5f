import { DropItem } from '@/staticdata/cells'
import { fromTables } from '@/staticdata/fromTables'
import { ConfigIntTableData } from '@/staticdata/player'
import type { Known } from '@/utils/Known'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import type { SettingName } from '../../../content/settings'

type Setting<Name> = Known<Name, SettingName, 'This value is missing in content/settings.json'>

/** The numbers and texts that tune the game, by name. The content's settings say what each one decides. */
export class ConfigIntUtilsControl {
  static readonly getInstance = single(() => new ConfigIntUtilsControl())

  private readonly values = fromTables(
    () => new Map(Object.values(ConfigIntTableData.parseAllData()).map(({ name, value }) => [name, value])),
  )

  /** The value as it is written; "" for a name that is missing. */
  getConfigByName<Name extends string>(name: Setting<Name>): string {
    return this.find(name) ?? ''
  }

  /** The value as a number, which may have a fraction or be none; -1 for a name that is missing. */
  getConfigIntByName<Name extends string>(name: Setting<Name>): number {
    return Number(this.find(name) ?? -1)
  }

  /** The value as a new list of rewards or costs. */
  getConfigVecDropItemByName<Name extends string>(name: Setting<Name>): DropItem[] {
    const parts = (this.find(name) ?? '').split('|').filter(Boolean)
    return parts.map(part => DropItem.create(part))
  }

  private find(name: string): string | undefined {
    const value = this.values().get(name)
    if (value === undefined) LogUtils.error('ConfigIntTableData配置无效name', name)
    return value
  }
}
