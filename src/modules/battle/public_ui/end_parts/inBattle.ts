import { hud } from '../../base/seams/hud'
import { LastBlow } from './LastBlow'

export function plugIn(): void {
  hud.showLastBlow = (result, then) => LastBlow.getInstance().show(result, then)
}

export function exit(): void {
  LastBlow.getInstance().forget()
}
