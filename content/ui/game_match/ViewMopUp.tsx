import { component } from '#views'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { Host } from '../theme/Host'
import { DropList } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** Takes the reward of today's best round once more, without the battle. */
export const ViewMopUp = component(
  {},
  <Panel title={['扫荡', 'Sweep']}>
    <column align="center" gap={16}>
      <Host hero="duck" thing="broom" height={140} />
      <Heading
        name="txt_maxMatchCount"
        sample={['今日最佳：第24波', 'Best today: wave 24']}
        align="center"
        width={500}
        height={40}
      />
      <DropList width={500} align="center" />
      <Note
        name="txt_award_num"
        sample={['今日还可扫荡4次', '4 more today']}
        align="center"
        width={500}
        height={32}
      />
      <row gap={24} align="start">
        <column align="center">
          <ButtonExchange name="btn_consume_props" width={230} />
          <Note
            name="txt_props_own"
            sample={['拥有 3', 'You have 3']}
            size={20}
            align="center"
            width={230}
            height={30}
          />
        </column>
        <ButtonExchange name="btn_consume_money" width={230} />
      </row>
    </column>
  </Panel>,
)
