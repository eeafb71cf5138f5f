import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { DropList } from '../theme/lists'
import { popIn } from '../theme/motion'
import { Backdrop } from '../theme/Page'
import { Caption, Count, Title } from '../theme/texts'
import { ItemSeasonHero } from './ItemSeasonHero'

const shares = { btn_num: 'share' }
const rewarded = { rewards: 'rewards' }

/** Celebrates a new grade. */
export const ViewStatueChange = component(
  {
    width: 640,
    height: 1136,
    clip: true,
    controllers: {
      heros: ['none', 'heroes'],
      rewards: ['none', 'rewards'],
      btn_num: ['none', 'share'],
      isgetsharereward: ['share reward shown', 'hidden'],
    },
    transitions: { arrive: popIn({ child: 'loader_statue', at: 150, ms: 500 }) },
  },
  <>
    <Backdrop name="rays" />
    <column live fill justify="center" align="center" gap={14}>
      <Title text="season_new_grade" size={56} width={600} height={76} />
      <row width={580} height={350} justify="center" gap={16}>
        <column width={150} align="center" gap={2} alpha={0.8}>
          <loader name="loader_old_statue" width={140} height={140} />
          <loader name="loader_old_name" width={140} height={38} />
          <loader name="loader_old_step" width={52} height={52} />
        </column>
        <image src={mark('right', 56)} />
        <column width={300} align="center">
          <image center="x" top={-60} src={glow()} width={400} height={400} />
          <loader name="loader_statue" width={270} height={270} />
          <loader name="loader_name" width={280} height={70} />
          {/* Beside the stars of the plinth. */}
          <loader name="loader_step" right={-18} top={190} width={80} height={80} />
        </column>
      </row>
      <Caption text="season_grade_rewards" width={600} height={36} show={rewarded} />
      <DropList align="center" width={580} show={rewarded} />
      <group name="group_heros" width={580} gap={8} show={{ heros: 'heroes' }}>
        <Caption text="season_unlocks" height={36} />
        <list
          name="list_heros"
          of={ItemSeasonHero}
          layout="grid"
          gap={8}
          align="center"
          selection="none"
          height={192}
          sample={8}
        />
      </group>
      <row
        live
        width={600}
        height={32}
        justify="center"
        gap={6}
        show={{ ...shares, isgetsharereward: 'share reward shown' }}
      >
        <Count text="UI_describe_157" />
        <loader name="loader_share_reward" width={30} height={30} sample={icon('gem-stone', 30)} />
        <Count name="txt_num" sample="x5" />
      </row>
      <row live width={600} height={84} justify="center" gap={16}>
        <ButtonSecond name="btn_flaunt" title={['炫耀', 'Share']} width={220} show={shares} />
        <ButtonMain name="btn_close" title={['太棒了', 'Great!']} width={260} />
      </row>
      <group row name="group_share" width={600} justify="center" gap={12} show={shares}>
        <ButtonSecond name="btn_share_wechat" icon={icon('speech-balloon', 42)} width={96} />
        <ButtonSecond name="btn_circle_of_friends" icon={icon('framed-picture', 42)} width={96} />
      </group>
    </column>
  </>,
)
