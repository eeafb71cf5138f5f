import { AssetUrlControl } from '@/common/assets/AssetUrlControl'
import { LanguageContorl } from '@/common/language/LanguageContorl'
import { Bytes } from '@/engine/Bytes'
import { inflateZlib } from '@/engine/inflate'
import { loader, SOME_TIME } from '@/engine/Loader'
import { report } from '@/engine/report'
import { contentUrl } from '@/uikit/assets'
import { XMLFirstControl } from './XMLFirstControl'

/** What the title screen is made of. Only the game's script knows why, and that takes longest to come. */
export const titleFiles = (): string[] => [
  LanguageContorl.getInstance().wordsFile,
  ...['basic_component', 'game_servechoose'].flatMap(name => [`gui/${name}.fui`, `gui/${name}_atlas0.png`]),
]

/** Reads the first configuration file, once. False: it is damaged and has to be loaded again. */
export function readFirstConfig(url: string): boolean {
  if (XMLFirstControl.getInstance().isInitParse) return true
  try {
    const config = new Bytes(inflateZlib(loader.getRes<ArrayBuffer>(url)!))
    config.endian = 'bigEndian'
    XMLFirstControl.getInstance().parse(config)
  } catch (error) {
    report.error(url, error)
    loader.forget(url)
    return false
  }
  // The content server may have published a file under another name.
  loader.formatUrl = address => AssetUrlControl.getInstance().translateUrl(address, true)
  for (const name of titleFiles()) loader.load(contentUrl(name), null, null, null, SOME_TIME)
  return true
}
