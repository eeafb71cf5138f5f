import { game } from '@/modules/utils/game'
import { HintControl } from './HintControl'

export function plugIn(): void {
  game.hint = text => HintControl.getInstance().hint(text)
  game.hintError = text => HintControl.getInstance().hintAndLogError(text)
}
