import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { ItemReleaseDuelPlayerSkill } from '../basic_component/ItemReleaseDuelPlayerSkill'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Amount } from '../theme/Amount'
import { BOARD_HEIGHT, battleBars, battleField, punch, showFor } from '../theme/battle'
import { Card } from '../theme/Panel'
import { Count, Heading, Note, Title } from '../theme/texts'

const TOP = battleBars.top + 4
const STRIP = { left: 80, top: TOP, width: 392, height: 54 }
const MIDDLE = battleBars.top + BOARD_HEIGHT

/** The block of a duel match: the spirit with its experience, fight value and next skill, and the partners' points. */
export const ItemDuelPlayerInfo = component(
  {
    ...theme.stage,
    passThrough: true,
    controllers: { warn: ['calm', 'warning'], skill_info: ['hidden', 'shown'], banner: ['hidden', 'shown'] },
    transitions: { rise: [...showFor('img_arrow', 1500), ...punch('img_arrow', 1.8, 400)] },
    sample: [{ pages: { skill_info: 'shown', banner: 'shown' } }],
  },
  <>
    <stack {...battleField} touchable={false}>
      <image src={capsule()} {...STRIP} />
      <image src={glow()} left={50} top={TOP - 36} width={130} height={130} show={{ warn: 'warning' }} />
      <ItemBoneBase name="bone_player" left={66} top={TOP + 4} scale={0.7} />
      <image src={icon('crossed-swords', 30)} left={150} top={TOP + 12} />
      <Count
        name="txt_figthValue"
        sample="12,680"
        size={24}
        color={theme.tints.gold[0]}
        align={undefined}
        left={184}
        top={TOP + 10}
        width={80}
        height={34}
      />
      <image name="img_arrow" src={icon('fire', 26)} left={240} top={TOP - 6} hidden />
      <ProgressCommon
        name="progress_exp"
        left={266}
        top={TOP + 13}
        width={140}
        height={28}
        pages={{ tint: 'red' }}
        sample={{ title: 'Lv.3' }}
      />
      <loader
        name="loader_skill"
        left={412}
        top={TOP + 6}
        width={42}
        height={42}
        sample={icon('cyclone', 54)}
      />
      <ItemBoneBase name="bone_warn" left={406} top={TOP - 24} scale={0.6} />
      <Amount
        held
        right={12}
        top={TOP + 3}
        width={146}
        picture={icon('glowing-star', 36)}
        text="text_score"
        sample="12,860"
      />
      <Card
        left={80}
        top={TOP + 60}
        width={420}
        height={132}
        gap={2}
        padding={[10, 18, 16, 18]}
        show={{ skill_info: 'shown' }}
      >
        <Heading name="txt_skill_name" sample={['下个技能：无常', 'Next: Whim']} size={24} height={34} />
        <Note name="txt_skill_info" sample="gear_info_817702" size={20} height={64} />
      </Card>
      <ItemReleaseDuelPlayerSkill
        name="item_release"
        center="x"
        top={MIDDLE - 120}
        show={{ banner: 'shown' }}
      />
      <Title
        name="txt_release"
        sample="gear_name_817703"
        center="x"
        top={MIDDLE + 34}
        width={400}
        height={52}
        show={{ banner: 'shown' }}
      />
    </stack>
    <stack {...battleField}>
      <graph name="click" {...STRIP} />
    </stack>
  </>,
)
