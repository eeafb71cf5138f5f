import { component } from '#views'
import { FarmBone } from '../../../src/modules/game_farm/farmBones'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { wiggle } from '../theme/motion'
import { Caption, Count } from '../theme/texts'
import { ButtonFarmHarvest } from './ButtonFarmHarvest'
import { ButtonFarmSoil } from './ButtonFarmSoil'
import { ButtonFarmTool } from './ButtonFarmTool'

const planted = { state: ['growing', 'ripe'] }

/** One land: closed, to lease, empty, or with its crop. */
export const ItemFarmLand = component(
  {
    width: 290,
    height: 290,
    passThrough: true,
    controllers: {
      state: ['locked', 'to lease', 'empty', 'growing', 'ripe'],
      button: ['plain', 'menu'],
      isspeedup: ['none', 'video', 'share'],
      is_remove_bone: ['plain', 'rooted out'],
    },
    transitions: {
      ripe: { auto: -1, page: ['state', 'ripe'], steps: wiggle({ child: 'loader_crop', at: 1600 }) },
    },
    sample: [{}, { pages: { state: 'ripe', button: 'menu' } }],
  },
  <>
    <ButtonFarmSoil
      name="btn_land"
      left={5}
      top={60}
      on={{ state: { locked: { alpha: 0.55 }, 'to lease': { alpha: 0.55 } } }}
    />
    <column touchable={false} center="x" top={92} align="center" show={{ state: 'locked' }}>
      <image touchable={false} src={icon('locked', 72)} />
      <row touchable={false} gap={2}>
        <image touchable={false} src={icon('trophy', 34)} />
        <Count touchable={false} name="txt_score" width={80} size={30} sample="1500" />
      </row>
    </column>
    <column touchable={false} center="x" top={92} align="center" show={{ state: 'to lease' }}>
      <image touchable={false} src={icon('placard', 76)} />
      <Caption touchable={false} text={['可租用', 'For lease']} size={26} />
    </column>
    <column touchable={false} center="x" top={92} align="center" show={{ state: 'empty' }}>
      <image touchable={false} src={mark('plus', 70)} />
      <Caption touchable={false} text={['点击种植', 'Tap to plant']} size={26} />
    </column>
    <ItemBoneBase
      data={String(FarmBone.seedling)}
      center="x"
      top={96}
      show={{ state: 'growing', is_remove_bone: 'plain' }}
    />
    <loader
      name="loader_crop"
      center="x"
      top={70}
      width={150}
      height={150}
      touchable={false}
      show={{ state: 'ripe' }}
    />
    <ItemBoneBase name="item_remove_bone" center="x" top={96} show={{ is_remove_bone: 'rooted out' }} />
    <stack touchable={false} center="x" top={228} width={170} height={44} show={planted}>
      <image touchable={false} fill src={capsule()} />
      <Caption touchable={false} name="txt_time" width={150} size={22} sample={['23小时59分', '23h59m']} />
    </stack>
    <loader
      name="loader_kind"
      left={30}
      top={218}
      width={60}
      height={60}
      touchable={false}
      show={{ state: 'growing' }}
      sample={icon('ear-of-corn', 60)}
    />
    <ButtonFarmHarvest name="btn_reward" center="x" top={4} show={{ state: 'ripe' }} />
    <ButtonFarmTool
      name="btn_free"
      right={0}
      top={30}
      icon={icon('high-voltage', 52)}
      show={{ isspeedup: ['video', 'share'], button: 'plain' }}
    />
    <row touchable={false} live left={10} right={10} top={140} justify="center" gap={12}>
      <ButtonFarmTool name="btn_speedup" icon={icon('high-voltage', 52)} show={{ button: 'menu' }} />
      <ButtonFarmTool name="btn_renew" icon={icon('placard', 52)} show={{ button: 'menu' }} />
      <ButtonFarmTool name="btn_remove" icon={icon('axe', 52)} show={{ button: 'menu' }} />
    </row>
  </>,
)
