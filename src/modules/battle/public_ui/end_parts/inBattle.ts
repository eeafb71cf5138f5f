import type { SubloadItem } from '@/common/subloading/ISubloading'
import { hud } from '../../base/seams/hud'
import { BattleFiles } from '../../loading/BattleFiles'
import { CRASH, LastBlow } from './LastBlow'

export function plugIn(): void {
  hud.showLastBlow = (result, then) => LastBlow.getInstance().show(result, then)
}

export function laterFiles(): SubloadItem[] {
  const wanted = new BattleFiles()
  wanted.addSound(CRASH)
  return wanted.list
}

export function exit(): void {
  LastBlow.getInstance().forget()
}
