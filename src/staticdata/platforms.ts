import { number } from './columns'
import { table } from './table'

// What differs between the channels that the game is published through.

export class PlatformAnalogLogin extends table('PlatformAnalogLogin', {
  id: number,
  isAnalogLog: number,
  channelId: number,
  platformType: number,
  loginPlatform: number,
  sdkAID: number,
}) {}

export class PlatformResourceTableData extends table('PlatformResourceTableData', {
  channelId: number,
  platformType: number,
  loginPlatform: number,
  sdkAID: number,
}) {}
