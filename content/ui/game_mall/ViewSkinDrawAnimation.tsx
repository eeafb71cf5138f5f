import { component, type Step } from '#views'
import { glow, rays } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { CellCount, QualityFrame } from '../theme/cells'
import { fadeIn, popIn, wiggle } from '../theme/motion'
import { Backdrop } from '../theme/Page'
import { allQualities } from '../theme/pages'
import { Caption, Quiet, Title } from '../theme/texts'

const stages = ['ball', 'card', 'hero', 'skin'] as const
const curtain = { stage: ['hero', 'skin'] }
const turn = (child: string, ms: number, to: number): Step => ({
  child,
  property: 'rotation',
  ms,
  from: [0],
  to: [to],
})

/** The show after a skin draw: a ball spins, cards turn, and a skin that stays gets the stage. */
export const ViewSkinDrawAnimation = component(
  {
    width: 640,
    height: 1136,
    controllers: { stage: stages, quality: allQualities, btn_num: ['confirm', 'with flaunt'] },
    transitions: {
      spin: [...popIn({ child: 'item_spin_ball' }), turn('item_spin_ball', 900, 1080)],
      showDrawOneAni: [
        { child: 'ItemSkinCard', property: 'scale', ms: 260, from: [0, 1.1], to: [1, 1], ease: 'backOut' },
      ],
      showHeroAni_1: [
        ...fadeIn({ child: 'loader_icon', ms: 300 }),
        ...wiggle({ child: 'loader_icon', at: 500, ms: 700 }),
      ],
      showHeroAni_2: [...popIn({ child: 'loader_icon', ms: 420 }), ...popIn({ child: 'txt_name', at: 300 })],
      shine: { auto: -1, steps: [turn('itemCycliclight', 14_000, 360)], page: ['stage', 'skin'] },
    },
    sample: stages.map(stage => ({ pages: { stage, quality: 'orange' } })),
  },
  <>
    <Backdrop name="rays" />
    <image
      name="itemCycliclight"
      center
      src={rays('#ffe07a')}
      width={900}
      height={900}
      show={{ stage: 'skin' }}
    />
    <image center src={glow('#ffffff')} width={560} height={560} />
    <image name="item_spin_ball" center src={icon('mirror-ball', 280)} show={{ stage: 'ball' }} />
    <group
      name="ItemSkinCard"
      center
      width={280}
      height={360}
      align="center"
      justify="center"
      show={{ stage: 'card' }}
    >
      <QualityFrame pages={allQualities} />
      <loader name="loader_award_card" width={210} height={210} sample={icon('yarn', 210)} />
      <Caption
        name="txt_time_limit"
        sample={['7天', '7 days']}
        size={24}
        left={10}
        right={10}
        top={14}
        height={34}
      />
      <CellCount size={24} />
    </group>
    <loader name="loader_icon" center width={380} height={380} sample={icon('ninja', 256)} show={curtain} />
    <column center="x" bottom={250} gap={4} width={560}>
      <Title
        name="txt_name"
        sample={['暗夜忍者', 'Night ninja']}
        height={56}
        show={{ stage: ['card', 'skin'] }}
      />
      <stack height={36}>
        <Caption
          name="txt_kept"
          sample="mall_skin_again"
          width={560}
          color="#ffe07a"
          show={{ stage: 'skin' }}
        />
        <Quiet
          name="txt_place"
          sample="3/10"
          size={24}
          align="center"
          width={400}
          height={34}
          show={{ stage: 'card' }}
        />
      </stack>
    </column>
    <graph name="mask" fill />
    <row live center="x" bottom={130} width={600} gap={16} justify="center" show={{ stage: 'skin' }}>
      <ButtonSecond name="btn_flaunt" title={['炫耀', 'Show off']} show={{ btn_num: 'with flaunt' }} />
      <ButtonMain name="btn_confirm" title="common_ensure" width={240} />
    </row>
    <ButtonSecond
      name="skipBtn"
      title={['跳过', 'Skip']}
      right={20}
      top={40}
      width={150}
      height={60}
      show={{ stage: ['ball', 'card'] }}
    />
  </>,
)
