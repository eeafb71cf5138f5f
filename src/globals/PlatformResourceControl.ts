import { fromTables } from '@/staticdata/fromTables'
import { PlatformResourceTableData } from '@/staticdata/platforms'
import { source } from '@/staticdata/table'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { GameConfig } from './GameConfig'

/** Login platforms that a row for all of them stands for. */
const ALL_PLATFORMS = [1, 2]

/** What is special about the channel that this build is published through. */
export class PlatformResourceControl {
  static readonly getInstance = single(() => new PlatformResourceControl())

  /** Builds the map, once. */
  readonly parse = fromTables(() => {
    const rows = new Map<string, PlatformResourceTableData>()
    for (const row of Object.values(PlatformResourceTableData.parseAllData()))
      for (const platform of row.loginPlatform ? [row.loginPlatform] : ALL_PLATFORMS)
        rows.set(this.getKey(row.channelId, row.platformType, platform, row.sdkAID), row)
    return rows
  })

  getKey(channelId: number, platformType: number, loginPlatform: number, sdkAID: number | string): string {
    return [channelId, platformType, loginPlatform, sdkAID].join('-')
  }

  /** The current channel's row, if it has one. */
  getPlatformResourceData(): PlatformResourceTableData | undefined {
    if (!source.from.tables) return undefined
    const { gameChannelId, gameType, wanbaPlatform, sdkAID } = GameConfig
    const key = this.getKey(gameChannelId, gameType, wanbaPlatform, sdkAID)
    const row = this.parse().get(key)
    if (!row && gameChannelId) LogUtils.info('没有对应的渠道配置:', key)
    return row
  }
}
