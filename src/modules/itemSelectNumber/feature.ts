import { objectFactory } from '@/uikit/objectFactory'
import { ItemSelectNumber } from './ItemSelectNumber'

export function plugIn(): void {
  objectFactory.bindClass(ItemSelectNumber.url, ItemSelectNumber)
}
