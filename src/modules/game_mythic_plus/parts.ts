import { word } from '@/globals/word'
import type { UI_ButtonPrice } from '@/guicode/viewuicode/basic_component'
import type {
  UI_ButtonMythicKey,
  UI_ItemMythicPlusKey,
  UI_ItemMythicPlusPreviewAward,
} from '@/guicode/viewuicode/game_mythic_plus'
import { ask } from '@/modules/alert/ask'
import { DropType } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { showItem } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { MythicPlusUtils } from '@/modules/utils/pve'
import { RechargeTableData } from '@/staticdata/shop'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { isIdle, isTrackBought, reachedLevel } from './gatepass/passPrizes'
import { lookOfKey } from './vos/VOMythicPlusControl'
import type { VOMythicPlusSyncData } from './vos/VOMythicPlusSyncData'

// What several screens of mythic plus show.

export const countOfItem = (id: number): number => VOItemControl.getInstance().getCountByStaticId(id)

/** Without a level, the key looks as at its first. */
export function showKey(view: UI_ItemMythicPlusKey, key: number, level: number): void {
  const { icon, name } = lookOfKey(key, level || 1)
  view.name = `key_${key}`
  view.m_loader_key.url = icon
  view.m_loader_key.grayed = !level
  view.m_txt_name.text = name
  view.m_txt_level.text = level ? word('mythic_plus_key_level', level) : ''
}

export function showKeyTabs(
  list: UIList<UI_ButtonMythicKey>,
  shown: number,
  choose: (key: number) => void,
): void {
  const keys = MythicPlusUtils.getKeyArray()
  list.fill(keys, (tab, { id }) => {
    tab.name = `key_${id}`
    tab.icon = lookOfKey(id, 1).icon
    tab.setClick(tab, () => choose(id))
  })
  list.selectedIndex = keys.findIndex(({ id }) => id === shown)
}

/** A line of a row's preview is "<item>x<count>,<chance>". */
export function showOdds(row: UI_ItemMythicPlusPreviewAward, title: string, lines: readonly string[]): void {
  row.m_txt_title.text = title
  const useful = lines.filter(line => !isIdle(Number.parseInt(line, 10)))
  row.m_list_line.fill(useful, (cell, line) => {
    const [thing, rate] = line.split(',')
    const [dropID, dropNum] = thing.split('x').map(Number)
    showItem(cell, { dropType: DropType.item, dropID, dropNum })
    cell.m_txt_num.text = ''
    cell.m_txt_info.text = rate
  })
}

/** A paid track of the season pass. Once the season has no more runs, it brings no more than is reached. */
export function showTrackPrice(button: UI_ButtonPrice, data: VOMythicPlusSyncData, stage: 1 | 2): void {
  const rechargeID = data.seasonTableData![`recharge${stage}`]
  const buy = (): void => void RechargeControl.getInstance().buy(rechargeID)
  showProduct(button, rechargeID, isTrackBought(data, stage))
  button.setClick(button, () => {
    if (!data.isResting) return buy()
    const question = word('mythic_pass_ask_late', reachedLevel())
    ask(question, 'buy', buy)
  })
}

export function showProduct(button: UI_ButtonPrice, rechargeID: number, isOwned = false): void {
  button.visible = !isOwned
  button.title = priceText(RechargeTableData.getData(rechargeID)?.money ?? 0)
  button.setClick(button, () => RechargeControl.getInstance().buy(rechargeID))
}
