/*
 * Serves two uses with one panel: the summary, the tip line and the backing stay, while page_type
 * swaps the list and the button below it. Both lists fill the same stack, so just one may show at
 * a time.
 */
import { component } from '#views'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { EquipGrid } from '../theme/EquipGrid'
import { DropList } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Body } from '../theme/texts'
import { ItemEquipSummary } from './ItemEquipSummary'

/**
 * Pairs the list of returned items with btn_reset; reset is the first page listed.
 */
const resetting = { page_type: 'reset' }
/**
 * Pairs the equipment grid with btn_choose, so list and button change together.
 */
const choosing = { page_type: 'choose' }

/** What a reset gives back; or the copies that a star may take. */
export const ViewHeroEquipForgeReset = component(
  { width: 580, height: 626, controllers: { page_type: ['reset', 'choose'] } },
  <Panel fill titleName="txt_title" sample="equip_copies_title">
    <ItemEquipSummary name="item_summary" />
    <Body
      name="txt_tips"
      sample="hero_item_equip_reset_equip_drop_tips"
      size={24}
      align="center"
      height={36}
    />
    <stack grow={1}>
      <graph fill color={theme.colours.paperEdge} radius={18} />
      <EquipGrid name="list_forge_choose" fill show={choosing} />
      <DropList name="list_forge_reset" align="center" fill padding={[14, 8, 14, 8]} show={resetting} />
    </stack>
    <row live justify="center" height={76}>
      <ButtonMain name="btn_reset" title={['重置', 'Reset']} width={280} show={resetting} />
      <ButtonMain name="btn_choose" title="answer_choose" width={280} show={choosing} />
    </row>
  </Panel>,
)
