import { ElfItem } from '../../src/modules/activity_anniversary_elfshop/elfShopKinds'
import { type Goods, stacking } from '../items'

export default [{ id: ElfItem.experience, drawing: 'green-heart', quality: 2, ...stacking }] satisfies Goods[]
