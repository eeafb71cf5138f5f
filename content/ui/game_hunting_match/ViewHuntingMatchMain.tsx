import { banner, card } from '../../art/frames'
import { icon } from '../../art/icons'
import { hunt } from '../../events/partnerModes'
import { theme } from '../../theme'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemRewardCell } from '../basic_component/ItemRewardCell'
import { ItemPartnerStep } from '../game_playassemble/ItemPartnerStep'
import { Caption, Count, Title } from '../theme/texts'
import { Actions, MatchButton, modePage, Prizes } from '../theme/timedModes'
import { ItemHuntingPair } from './ItemHuntingPair'

/** The player's best hunt, the teams to beat, and the prizes for points. */
export const ViewHuntingMatchMain = modePage(
  hunt,
  {
    line: 'hunting_pve_text_rules',
    lineName: 'txt_line',
    controllers: { state: ['ready', 'not joined', 'no hunts left'], special: ['in view', 'ahead'] },
  },
  <>
    <row height={132} padding={[4, 12, 10, 24]} gap={6}>
      <image fill src={banner('navy')} />
      <column grow={1}>
        <Count text={['最高积分', 'Best score']} align={undefined} height={28} />
        <Title name="txt_score" sample="2860" size={46} align={undefined} height={54} />
        <Count
          name="txt_rank"
          sample={['第3名', '#3']}
          align={undefined}
          color={theme.tints.gold[0]}
          height={28}
        />
      </column>
      <ButtonIcon name="btn_rank" title={['排行', 'Ranks']} icon={icon('trophy', 76)} />
      <ButtonIcon name="btn_task" title={['任务', 'Tasks']} icon={icon('scroll', 76)} />
      <ButtonIcon name="btn_monster" title={['首领', 'Bosses']} icon={icon('ogre', 76)} />
    </row>
    <list
      name="list_rank"
      of={ItemHuntingPair}
      stretch
      gap={6}
      scroll={false}
      selection="none"
      height={222}
      sample={2}
    />
    <Prizes title={['最高积分奖励', 'Rewards for your best score']} rows={1} of={ItemPartnerStep}>
      <stack right={8} bottom={8} width={140} height={150} show={{ special: 'ahead' }}>
        <image fill src={card('lit')} />
        <ItemRewardCell name="item_special" center />
      </stack>
    </Prizes>
    <Actions>
      <ButtonMain
        name="btn_start"
        title={['选择英雄', 'Choose heroes']}
        width={320}
        height={88}
        show={{ state: 'not joined' }}
      />
      <row gap={16} show={{ state: 'ready' }}>
        <ButtonSecond name="btn_setting" title={['阵容', 'Team']} width={200} height={88} />
        <MatchButton />
      </row>
      <column fill gap={6} show={{ state: 'no hunts left' }}>
        <Caption name="txt_renewal" sample="hunt_renewal" size={24} height={36} />
        <row live justify="center" gap={16} height={76}>
          <ButtonAd name="btn_ad" title="event_free" />
          <ButtonCost name="btn_buy" />
        </row>
      </column>
    </Actions>
  </>,
)
