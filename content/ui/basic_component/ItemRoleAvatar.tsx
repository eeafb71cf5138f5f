import { component } from '#views'
import { groundShadow } from '../../art/backgrounds'
import { closingRing, dial } from '../../art/hud'
import { punch } from '../theme/battle'
import { Count } from '../theme/texts'
import { ItemBoneBase } from './ItemBoneBase'
import { ItemPlayerSkillCD } from './ItemPlayerSkillCD'
import { ItemRoleFigure } from './ItemRoleFigure'
import { ProgressCommon } from './ProgressCommon'

const own = { is_player_skill: 'player skill shown', camp_type: 'own side' }
const other = { is_player_skill: 'player skill shown', camp_type: 'other side' }
const halted = { monsters: 'stand still' }
const DIAL = { left: -42, bottom: -8 }
const trainer = { is_trainer_skill: 'trainer skill shown' }

/** A player's dressed figure, on the battle map beside each board, where it also carries the gauges of its skills. */
export const ItemRoleAvatar = component(
  {
    width: 140,
    height: 190,
    passThrough: true,
    controllers: {
      is_player_skill: ['no player skill', 'player skill shown'],
      fire: ['skill cools down', 'skill ready'],
      camp_type: ['own side', 'other side'],
      is_trainer_skill: ['no trainer skill', 'trainer skill shown'],
      isShowSummon: ['no summon count', 'summon count shown'],
      monsters: ['walk', 'stand still'],
    },
    transitions: { count: punch('txt_halt', 1.7, 300) },
    sample: [
      {
        pages: {
          is_player_skill: 'player skill shown',
          is_trainer_skill: 'trainer skill shown',
          isShowSummon: 'summon count shown',
        },
      },
      { pages: halted },
    ],
  },
  <>
    <image name="shadow" center="x" bottom={14} src={groundShadow()} />
    <ItemBoneBase name="bonebase" center="x" bottom={-22} />
    <ItemRoleFigure name="figure" left={0} top={-14} hidden />
    <image name="halt" center="x" bottom={0} src={closingRing()} touchable={false} show={halted} />
    <ItemPlayerSkillCD
      name="item_play_skill_me"
      center="x"
      top={20}
      show={own}
      sample={{ progress_skil_cd: { title: '' } }}
    />
    <ItemPlayerSkillCD
      name="item_play_skill_other"
      center="x"
      top={20}
      touchable={false}
      show={other}
      sample={{ progress_skil_cd: { title: '' } }}
    />
    <Count
      name="txt_cdNum"
      sample="2"
      left={70}
      top={12}
      width={44}
      height={28}
      align="center"
      show={{ is_player_skill: 'player skill shown' }}
    />
    <Count
      name="txt_summonNum"
      sample="12"
      left={26}
      top={12}
      width={44}
      height={28}
      align="center"
      show={{ isShowSummon: 'summon count shown' }}
    />
    <ProgressCommon
      name="progress_trainer_skil_cd"
      left={36}
      right={36}
      bottom={0}
      height={26}
      show={trainer}
      sample={{ title: '' }}
    />
    <Count
      name="txt_trainerSkillCD"
      sample="1/3"
      size={18}
      align="center"
      left={36}
      right={36}
      bottom={0}
      height={26}
      show={trainer}
    />
    {/* Beside the tower, which the player wants to see. */}
    <image left={DIAL.left} bottom={DIAL.bottom} src={dial()} touchable={false} show={halted} />
    <Count
      name="txt_halt"
      sample="3"
      size={56}
      align="center"
      left={DIAL.left}
      bottom={DIAL.bottom}
      width={76}
      height={76}
      touchable={false}
      show={halted}
    />
  </>,
)
