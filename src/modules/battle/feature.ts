import { go } from '@/modules/utils/go'
import { enterBattle } from './enterBattle'

export function plugIn(): void {
  Object.assign(go, { battle: enterBattle })
}
