/** Plays battles in the browser, from the packs that it is handed. */
import { CSVControl } from '@/common/configs/CSVControl'
import { packFiles } from '@/common/configs/packFiles'
import { XMLControl } from '@/common/configs/XMLControl'
import type { BattleSetup } from '@/modules/battle/base/BattleSetup'
import { play } from '../../tools/battle/play'

function playAll(tables: number[], entries: number[], setups: BattleSetup[]) {
  packFiles.get = name => new Uint8Array(name.includes('csv') ? tables : entries)
  new CSVControl().parse()
  XMLControl.getInstance().parse()
  return setups.map(setup => play(setup))
}

export type PlayAll = typeof playAll

Object.assign(window, { playAll })
