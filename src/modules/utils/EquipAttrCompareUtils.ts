import { ItemClientHeroTableData } from '@/staticdata/heroes'

interface Attribute {
  readonly type: number
  readonly value: number
}

export interface AttrComparison {
  /** How the attribute is shown; some have no such row. */
  readonly clientTab: ItemClientHeroTableData | undefined
  readonly valueRatioStr: string
  readonly nextValueRatioStr: string
}

export class EquipAttrCompareUtils {
  /** Each attribute that either list has, as it is and as it will be. */
  static getAttrBothCompare(next: readonly Attribute[], current: readonly Attribute[]): AttrComparison[] {
    return [...new Set([...next, ...current].map(({ type }) => type))].map(type => {
      const clientTab = ItemClientHeroTableData.getData(type)
      const textOf = (list: readonly Attribute[]) => {
        const value = list.find(one => one.type === type)?.value ?? 0
        return `${value < 0 ? '' : '+'}${Number((value / (clientTab?.ratio ?? 1)).toFixed(2))}${clientTab?.symbol ?? ''}`
      }
      return { clientTab, valueRatioStr: textOf(current), nextValueRatioStr: textOf(next) }
    })
  }
}
