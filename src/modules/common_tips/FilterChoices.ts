import { word } from '@/globals/word'
import { all } from '@/modules/utils/shapes'
import { ItemEquipTableData } from '@/staticdata/equipment'
import { ItemHeroTableData } from '@/staticdata/heroes'
import type { ComboBox } from '@/uikit/ComboBox'
import { ItemUtils } from '@/utils/ItemUtils'
import { TypeCommonTips } from './vos/TypeCommonTips'

/** Labels by what they let through. */
type Choices = ReadonlyMap<number, string>

const ALL = 0
const HERO_QUALITIES = [1, 2, 3, 4, 5]

const qualities = (): Choices =>
  new Map(HERO_QUALITIES.map(quality => [quality, ItemUtils.getQualityName(quality)]))

/** The jobs that there are, by the name that their heroes bear. */
const jobs = (): Choices =>
  new Map(
    all(ItemHeroTableData).map(({ heroJob, txt_professional_info }) => [
      heroJob,
      word(txt_professional_info),
    ]),
  )

const positions = (): Choices =>
  new Map(all(ItemEquipTableData).map(({ pos }) => [pos, ItemUtils.getEquipTypeName(pos - 1)]))

const CHOICES: Readonly<Record<number, () => Choices>> = {
  [TypeCommonTips.COMMON_CHECK_BOX_1]: qualities,
  [TypeCommonTips.COMMON_CHECK_BOX_2]: jobs,
  [TypeCommonTips.COMMON_CHECK_BOX_3]: positions,
  [TypeCommonTips.COMMON_CHECK_BOX_4]: jobs,
  [TypeCommonTips.COMMON_CHECK_BOX_5]: qualities,
}

const choicesOf = (kind: number): [value: number, label: string][] => {
  const choices = [...CHOICES[kind]()].filter(([value]) => value > ALL).sort(([a], [b]) => a - b)
  return [[ALL, word('common_all')], ...choices]
}

/** What lists can be filtered by, for the drop-downs above them. */
export class FilterChoices {
  /**
   * Puts the choices of a kind into a drop-down. When the player takes one, it fires "fui_state_changed"; its
   * `value` is then what to filter by, 0 for all.
   */
  static fill(box: ComboBox, kind: number, chosen = ALL): void {
    const choices = choicesOf(kind)
    box.values = choices.map(([value]) => value)
    box.items = choices.map(([, label]) => label)
    box.selectedIndex = box.values.indexOf(chosen)
  }

  static getChooseArrtContentByType(kind: number, value: number): string {
    return choicesOf(kind).find(([one]) => one === value)?.[1] ?? ''
  }
}
