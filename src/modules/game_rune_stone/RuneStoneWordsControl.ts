import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewRuneStoneWordPreview } from '@/guicode/viewuicode/game_rune_stone'
import { ATTACK } from '@/modules/herocultivatemain/growth'
import { fitToList } from '@/modules/panels/fitToList'
import { RuneStoneTableDataUtils } from '@/modules/utils/gems'
import { ItemTableDataUtils } from '@/modules/utils/items'
import type { CSVRuneStoneTypeTableData, ItemGemTableData } from '@/staticdata/gems'
import { single } from '@/utils/single'
import { StoneLabel } from './inlay'
import { runeStoneScenes } from './scenes'
import { effectOf, iconOf } from './showStone'
import { getBattleArrayAllAttr, getRunePvpCondAttr } from './vos/stoneLists'

/** A row is made for an effect of this height. */
const LONGEST_EFFECT = 78
/** The one attribute that is no percentage. */

const wordLine = ({ icon, name, attrType }: CSVRuneStoneTypeTableData, ...values: number[]) => ({
  icon,
  name: word(name),
  effect: values.map(value => `+${value / 100}${attrType === ATTACK ? '' : '%'}`).join(' ~ '),
  isIdle: false,
})

function stoneLine(stone: ItemGemTableData, arrayID = 0) {
  const [met, wanted] = (arrayID && getRunePvpCondAttr(stone, arrayID)) || [0, 0]
  return {
    icon: iconOf(stone.id),
    name: ItemTableDataUtils.getName(stone.id),
    effect: effectOf(stone, arrayID),
    /** The array has too few stones of its school. */
    isIdle: met < wanted,
  }
}

function allWords() {
  const ranges = RuneStoneTableDataUtils.getRuneStoneType(StoneLabel.word).map(label => {
    const values = RuneStoneTableDataUtils.getRuneStoneByWordType(label.typeId).flatMap(
      row => row.attrValue || [],
    )
    return wordLine(label, Math.min(...values), Math.max(...values))
  })
  const special = RuneStoneTableDataUtils.getRuneStoneByPart().filter(({ attrValue }) => !attrValue)
  return [...ranges, ...special.map(stone => stoneLine(stone))]
}

const totalsOf = (arrayID: number) =>
  getBattleArrayAllAttr(arrayID).flatMap(({ csvTypeData, value, specialVec }) => [
    ...(value ? [wordLine(csvTypeData, value)] : []),
    ...specialVec.map(stone => stoneLine(stone, arrayID)),
  ])

/** What an array's stones give together; without an array, what stones can give. */
export class RuneStoneWordsControl extends PanelControl<UI_ViewRuneStoneWordPreview> {
  static readonly getInstance = single(
    () => new RuneStoneWordsControl(UI_ViewRuneStoneWordPreview, runeStoneScenes.words),
  )

  private arrayID = 0

  openScene(arrayID = 0): void {
    this.arrayID = arrayID
    this.scene.showScene()
  }

  protected override draw(): void {
    const { view, arrayID } = this
    const lines = arrayID ? totalsOf(arrayID) : allWords()
    view.m_txt_title.text = word(arrayID ? 'rune_stone_attr_title' : 'rune_stone_words_title')
    view.c_empty.pageIf('lines', lines.length)
    view.m_list_word.fill(lines, (row, { icon, name, effect, isIdle }) => {
      row.m_loader_icon.url = icon
      row.m_txt_name.text = name
      row.m_txt_info.text = effect
      row.height = row.designHeight - (LONGEST_EFFECT - row.m_txt_info.height)
      row.grayed = isIdle
    })
    fitToList(view, view.m_list_word)
  }
}
