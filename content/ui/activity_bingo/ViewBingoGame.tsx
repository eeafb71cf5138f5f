import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ButtonDrawCost } from '../game_activity/ButtonDrawCost'
import { SkipBox } from '../theme/drawing'
import { Foot } from '../theme/Page'
import { Caption } from '../theme/texts'
import { ItemBingoCard } from './ItemBingoCard'
import { ItemBingoLine } from './ItemBingoLine'

/** The card, the way to the next prize for many draws, and the draw. */
export const ViewBingoGame = component(
  { width: 608, height: 736, controllers: { refresh: ['not yet', 'offered'] } },
  <column fill justify="around" gap={6}>
    <ItemBingoCard name="card" />
    <row gap={10}>
      <ButtonIcon name="btn_total_reward" title={['奖励', 'Prizes']} icon={icon('trophy', 76)} />
      <column grow={1} gap={2}>
        <Caption text={['累计翻格', 'Total draws']} size={20} height={30} />
        <ProgressCommon name="prgress_times" width={200} />
      </column>
      <ItemBingoLine name="item_reward" />
      <SkipBox name="item_skip" />
    </row>
    <Foot gap={12}>
      <ButtonSecond name="btn_get" title={['任务', 'Tasks']} width={160} />
      <ButtonDrawCost name="btn_draw" width={240} />
      <ButtonSecond
        name="btn_refresh"
        title={['换新卡', 'New card']}
        width={180}
        on={{ refresh: { 'not yet': { grayed: true } } }}
      />
    </Foot>
  </column>,
)
