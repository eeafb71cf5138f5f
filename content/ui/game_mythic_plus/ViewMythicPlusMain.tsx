import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { landscapeCard } from '../../art/landscapes'
import { keys } from '../../mythicPlus'
import { theme } from '../../theme'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemFightValueLeft } from '../basic_component/ItemFightValueLeft'
import { ItemHeroList } from '../basic_component/ItemHeroList'
import { ItemRoguelikePower } from '../basic_component/ItemRoguelikePower'
import { ButtonRun } from '../game_breaktrough/ButtonRun'
import { swing } from '../theme/battle'
import { SideButton } from '../theme/leagues'
import { TimeLeft } from '../theme/lists'
import { Page } from '../theme/Page'
import { Caption, Lacking, Title } from '../theme/texts'

const sold = { shops: 'open' }

/** Mythic plus: the key, its team, and the way into a run. */
export const ViewMythicPlusMain = component(
  {
    ...theme.stage,
    controllers: {
      null: ['running', 'resting'],
      is_setting: ['team not set', 'team shown'],
      low_power: ['enough', 'too low'],
      count_down: ['hidden', 'shown'],
      shops: ['open', 'shielded'],
    },
    transitions: { float: { auto: -1, steps: swing('loader_key', 'rotation', [-5], [5], 1400) } },
    sample: { pages: { is_setting: 'team shown', low_power: 'too low', count_down: 'shown' } },
  },
  <Page title="mythic_name" gap={8} head={<ItemRoguelikePower name="item_power" margin={[14, 0, 0, 0]} />}>
    {/* Longer screens give all lines more air. */}
    <column grow={1} gap={8} justify="around">
      <row live height={104} gap={22} justify="center">
        <SideButton name="btn_gatepass" title={['战令', 'Pass']} picture="admission-tickets" show={sold} />
        <SideButton name="btn_treasure" title={['宝藏', 'Treasure']} picture="wrapped-gift" show={sold} />
        <SideButton name="btn_exchange" title={['商店', 'Shop']} picture="shopping-bags" show={sold} />
        <SideButton name="btn_privilege" title={['特权', 'Card']} picture="credit-card" show={sold} />
        <SideButton name="btn_rank" title={['排行', 'Ranks']} picture="trophy" />
      </row>
      <stack height={400}>
        <loader name="loader_bg" fill sample={landscapeCard(keys[0], 608, 400)} />
        <TimeLeft
          name="txt_left_time"
          justify="start"
          left={16}
          top={16}
          width={330}
          show={{ count_down: 'shown' }}
        />
        <ButtonHelp name="btn_help" right={12} top={10} />
        <image left={-6} top={24} src={glow()} width={220} height={220} alpha={0.35} />
        <loader name="loader_key" left={34} top={64} width={140} height={140} sample={icon('old-key', 140)} />
        <Title
          name="txt_level"
          sample={['5级', 'Level 5']}
          color={theme.tints.gold[0]}
          stroke={[6, theme.colours.night]}
          left={14}
          top={176}
          width={180}
          height={52}
        />
        <SideButton name="btn_key" title={['换钥匙', 'Change']} picture="key" right={16} top={58} />
        <SideButton name="btn_preview" title={['奖励', 'Rewards']} picture="gem-stone" right={16} top={152} />
        <Title
          name="txt_key_name"
          sample="mythic_key_1"
          size={44}
          center="x"
          bottom={18}
          width={520}
          height={60}
        />
      </stack>
      <row height={112} justify="around" padding={[4, 10, 4, 10]}>
        <image fill src={groove()} />
        <SideButton name="btn_buff" title={['本周增益', 'This week']} picture="flexed-biceps" />
        <SideButton name="btn_task" title={['任务', 'Tasks']} picture="scroll" />
        <SideButton name="btn_monster" title={['怪物', 'Monsters']} picture="ogre" />
        <SideButton name="btn_skill" title={['场景技能', 'Hazards']} picture="cyclone" />
      </row>
      <column gap={8}>
        <row height={62} gap={10}>
          <ItemFightValueLeft name="itemFightValue" width={170} />
          <stack grow={1} height={40}>
            <Lacking
              name="txt_need_power"
              sample={['推荐战力：5000', 'Suggested power: 5000']}
              size={20}
              fill
              show={{ low_power: 'too low' }}
            />
          </stack>
          <ButtonSecond name="btn_team" title={['队伍', 'Teams']} width={150} height={62} />
        </row>
        <stack height={164}>
          <ItemHeroList name="list_hero" show={{ is_setting: 'team shown' }} />
          <ButtonSecond
            name="btn_setting"
            title={['为这把钥匙配置队伍', 'Choose a team for this key']}
            width={440}
            height={88}
            show={{ is_setting: 'team not set', null: 'running' }}
          />
        </stack>
      </column>
    </column>
    <stack height={120}>
      <Caption fill text="mythic_plus_resting" size={26} show={{ null: 'resting' }} />
      <row gap={16} show={{ null: 'running' }}>
        <ButtonSecond name="btn_join" title={['加入房间', 'Join a room']} width={240} height={88} />
        <ButtonRun name="btn_play" />
      </row>
    </stack>
  </Page>,
)
