import { component } from '#views'
import { groove } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonIcon } from '../basic_component/ButtonIcon'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemBattleSpeed } from '../basic_component/ItemBattleSpeed'
import { ItemHeroList } from '../basic_component/ItemHeroList'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Host } from '../theme/Host'
import { Card, Panel } from '../theme/Panel'
import { Body, Heading, Note, Title } from '../theme/texts'
import { PanelFirstWin } from './PanelFirstWin'
import { PanelMatchButton } from './PanelMatchButton'
import { PanelSpeedUp } from './PanelSpeedUp'

const versus = { match_type: 'versus' }
const partners = { match_type: 'co-op' }

/** A newcomer's dialog is so much lower. */
const SPEED_HEIGHT = 76

/** Where a versus battle is begun; in its other form a co-op battle. */
export const ViewSelectMatch = component(
  {
    controllers: {
      match_type: ['versus', 'co-op'],
      challenge: ['hidden', 'season challenge'],
      encourage: ['nothing', 'offered', 'in force'],
      speed: ['shown', 'hidden'],
    },
    sample: [{ pages: { challenge: 'season challenge', encourage: 'offered' } }, {}, { pages: partners }],
  },
  <Panel
    head={
      <Title text={['对战', 'Versus']} on={{ match_type: { 'co-op': { text: ['合作模式', 'Co-op'] } } }} />
    }
    width={616}
    padding={[16, 4, 16, 4]}
  >
    <column align="center" gap={10}>
      <stack width={576} height={186}>
        <PanelFirstWin name="panel_firstWin" show={partners} />
        <Card row fill show={{ ...versus, challenge: 'hidden' }} padding={24} gap={20}>
          <Host hero="knight" thing="trophy" height={150} />
          <Body
            text={['守得比对手更久，\n赢取奖杯和宝箱！', 'Outlast your rival to win trophies and chests!']}
            grow={1}
            height={120}
          />
        </Card>
        <Card fill look="lit" gap={6} show={{ ...versus, challenge: 'season challenge' }}>
          <row height={40} gap={8}>
            <loader
              name="loader_season_title"
              mode="fit left"
              width={262}
              height={56}
              margin={[-10, 0, -6, 0]}
            />
            <Note
              name="txt_season_time"
              sample={['赛季剩余：6天23小时', 'Season ends in: 6d 23h']}
              size={20}
              align="right"
              grow={1}
              height={36}
            />
          </row>
          <Note
            name="txt_season_desc"
            sample={['完成挑战，赢取荣誉', 'Finish challenges to win honour']}
            size={20}
            height={36}
          />
          <row gap={12} height={60}>
            <Heading text="season_challenge_honnor_progress_desc" size={20} width={140} height={40} />
            <ProgressCommon name="pro_honour" width={220} sample={{ title: '3/8' }} />
            <ButtonSecond name="btn_season_challenge" title={['挑战', 'Challenge']} width={160} height={60} />
          </row>
        </Card>
      </stack>
      <ItemHeroList name="item_hero_list" height={146} />
      <Card row width={576} height={96} padding={[8, 16, 14, 16]}>
        <image src={icon('coin', 52)} />
        <Note
          name="txt_rewards"
          sample={['今日还有20场有奖励', '20 more battles bring rewards today']}
          size={20}
          grow={1}
          height={64}
        />
        <stack width={230} height={64}>
          <ButtonAd
            name="btn_encourage"
            title={['额外奖励', 'Win bonus']}
            width={230}
            height={64}
            show={{ encourage: 'offered' }}
          />
          <Body
            text={['下次获胜有额外奖励', 'Your next win earns a bonus']}
            size={20}
            align="center"
            fill
            show={{ encourage: 'in force' }}
          />
        </stack>
      </Card>
      <stack width={576} height={SPEED_HEIGHT}>
        <image fill src={groove()} show={{ ...versus, speed: 'shown' }} />
        <ItemBattleSpeed name="item_battleSpeed" width={544} show={versus} />
        <PanelSpeedUp name="panel_speedup" show={partners} />
      </stack>
      <PanelMatchButton name="panel_button" on={{ speed: { hidden: { move: [0, -SPEED_HEIGHT] } } }} />
      <ButtonIcon
        name="btn_log"
        title={['战报', 'Log']}
        icon={icon('scroll', 76)}
        left={0}
        top={-106}
        scale={0.75}
      />
      <ButtonIcon
        name="btn_championship"
        title={['锦标赛', 'Cup']}
        icon={icon('trophy', 76)}
        left={100}
        top={-106}
        scale={0.75}
      />
    </column>
  </Panel>,
)
