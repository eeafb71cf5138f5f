/*
 * Lays out a chest's picture, contents and notes above one row that holds every kind of claim or
 * buy button. Which buttons are seen depends on button_type, boxType and many together, so code
 * has to set all three before the row is right. A 'key chest' shows its two key buttons whatever
 * button_type says. The bottom column and the row are live, so they close up around what is
 * hidden.
 */
import { component } from '#views'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ButtonMain } from '../basic_component/ButtonMain'
import { buttonTypes, ChestDrops, ChestPicture, RebateTip, rebatePages } from '../theme/chests'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { BtnCostList } from './BtnCostList'
import { ItemChestPreview } from './ItemChestPreview'

/**
 * Ties a button to plain chests as well as to the given types: on('ad') gives { button_type:
 * ['ad'], boxType: 'chest' }.
 */
const on = (...button_type: (typeof buttonTypes)[number][]) => ({ button_type, boxType: 'chest' })
/**
 * Covers 'price or key' too. There, with many at 'one', the price button and btn_confirm_cost_one
 * stand side by side: 240 + 16 + 240 = 496.
 */
const onBuying = { button_type: 'buy', boxType: ['chest', 'price or key'] }
const several = { many: 'several' }
/**
 * As wide as btn_once and btn_times, with the same gap of 16 between them, so each note stands
 * centred over its button.
 */
const half = { width: 240, align: 'center' } as const

/** What a chest may hold, and the button that claims or buys it. */
export const ViewChestInfo = component(
  {
    width: 590,
    height: 864,
    controllers: {
      button_type: buttonTypes,
      boxType: ['chest', 'key chest', 'price or key'],
      many: ['one', 'several'],
      seasonAdd: ['no season bonus', 'season bonus'],
      ...rebatePages,
    },
  },
  <Panel fill titleName="txt_name" sample={['黄金宝箱', 'Golden Chest']} gap={6} padding={[8, 20, 20, 20]}>
    <ChestPicture name="loader_icon" />
    <ChestDrops name="list_money" />
    <ChestDrops name="list_info" />
    <ItemChestPreview name="item_preview" alignSelf="center" />
    <column live grow={1} gap={10} justify="end" padding={[0, 0, 6, 0]}>
      <row live height={30} gap={6} justify="center" show={{ seasonAdd: 'season bonus' }}>
        <loader name="loader_seasonAdd_icon" width={30} height={30} />
        <Note name="txt_seasonAdd" sample={['赛季加成', 'Season bonus']} />
      </row>
      <RebateTip />
      <row justify="center" gap={16} height={30} show={several}>
        <Note name="txt_once" sample="mall_open_times" {...half} />
        <Note name="txt_times" sample="mall_open_times" {...half} />
      </row>
    </column>
    <row live justify="center" gap={16} height={76}>
      <ButtonMain name="btn_confirm" title="common_ensure" width={240} show={on('information', 'confirm')} />
      <ButtonAd name="btn_confirm1" title={['免费', 'Free']} width={240} show={on('ad')} />
      <ButtonCost name="btn_confirm_cost" width={240} show={{ ...onBuying, many: 'one' }} />
      <ButtonCost name="btn_once" width={240} show={{ ...on('buy'), ...several }} />
      <ButtonCost name="btn_times" width={240} show={{ ...on('buy'), ...several }} />
      <BtnCostList name="btn_confirm_cost1" show={on('chest prices', 'random chest prices')} />
      <ButtonCost name="btn_confirm_cost_one" width={240} show={{ boxType: ['key chest', 'price or key'] }} />
      <ButtonCost name="btn_confirm_cost_ten" width={240} show={{ boxType: 'key chest' }} />
    </row>
  </Panel>,
)
