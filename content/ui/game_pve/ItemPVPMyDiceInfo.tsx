import { button } from '#views'
import { lowButton } from '../../art/frames'
import { energy, flash } from '../../art/hud'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { flare, punch, swing } from '../theme/battle'
import { QualityFrame } from '../theme/cells'
import { numbered, pageLooks, qualities } from '../theme/pages'
import { Count } from '../theme/texts'
import { ItemHeroIconBase } from './ItemHeroIconBase'
import { ItemHeroSkillProgress } from './ItemHeroSkillProgress'

const levels = numbered('level', 10)
const growing = { isMax: 'further levels exist' }
const atTop = { isMax: 'highest level' }
const affordable = { ...growing, canLevelUp: 'can be levelled' }
const timed = { isHasSkill: 'timed skill' }
const foot = { left: 0, right: 0, bottom: 0, height: 36 }

/** One hero of the own deck; a tap levels it up. Its foot is green when the energy suffices. */
export const ItemPVPMyDiceInfo = button(
  {
    width: 114,
    height: 104,
    press: 0.92,
    sound: false,
    controllers: {
      canLevelUp: ['too little energy', 'can be levelled'],
      isMax: ['further levels exist', 'highest level'],
      level: levels,
      quality: qualities,
      haveWeaponSkill: ['no weapon skill', 'weapon skill'],
      isHasSkill: ['no timed skill', 'timed skill'],
      onBoard: ['not summoned', 'on the board'],
    },
    transitions: {
      beckon: {
        auto: -1,
        page: ['canLevelUp', 'can be levelled'],
        steps: swing('arrow', 'move', [0, 0], [0, -7], 380),
      },
      levelUp: [
        ...punch('loader_bg', 1.45, 380),
        ...punch('text_level', 1.7, 380),
        ...flare('light', 0.9, 380),
      ],
      refuse: [{ child: 'loader_bg', property: 'shake', ms: 260, to: [5] }],
    },
    sample: [
      {
        pages: {
          quality: 'purple',
          canLevelUp: 'can be levelled',
          onBoard: 'on the board',
          level: 'level 2',
        },
      },
      { pages: { quality: 'blue' }, iconFunction: { pages: { fuctionID: 'killNum' } } },
      { pages: { quality: 'purple' }, iconFunction: { pages: { fuctionID: 'item_artillert' } } },
      { pages: { quality: 'orange', ...atTop, ...timed, onBoard: 'on the board', level: 'level 5' } },
    ],
  },
  <>
    <QualityFrame pages={qualities} />
    <loader
      name="loader_bg"
      center="x"
      top={4}
      width={72}
      height={72}
      sample={icon('ninja', 72)}
      on={{ onBoard: { 'not summoned': { alpha: 0.75 } } }}
    />
    <image {...foot} src={lowButton('navy')} show={growing} />
    <image {...foot} src={lowButton('green')} show={{ ...affordable, onBoard: 'on the board' }} />
    <image {...foot} src={lowButton('gold')} show={atTop} />
    <row live {...foot} bottom={2} gap={1} justify="center">
      <image src={energy()} width={22} height={22} show={growing} />
      <Count
        name="text_sp"
        sample="200"
        size={23}
        align="center"
        show={growing}
        on={{ canLevelUp: { 'too little energy': { color: theme.colours.mist } } }}
      />
      <Count text={['满级', 'MAX']} size={22} align="center" show={atTop} />
    </row>
    <Count
      name="text_level"
      size={20}
      align={undefined}
      left={6}
      top={2}
      width={62}
      height={26}
      on={pageLooks('level', levels, (_, i) => ({ text: [`${i + 1}级`, `Lv.${i + 1}`] }))}
    />
    <ItemHeroIconBase name="iconFunction" right={4} bottom={33} />
    <ItemHeroSkillProgress name="item_gundam" center="x" top={-9} show={timed} />
    <ItemHeroSkillProgress name="item_mixLevel" center="x" top={-9} show={timed} />
    <image src={icon('dagger', 30)} left={2} top={30} show={{ haveWeaponSkill: 'weapon skill' }} />
    <image
      name="arrow"
      src={mark('up', 34, theme.tints.green[0])}
      right={0}
      top={2}
      show={{ ...affordable, onBoard: 'on the board' }}
    />
    <image name="light" fill src={flash()} hidden />
    <graph name="levelUPTip" center="x" top={0} width={1} height={1} />
  </>,
)
