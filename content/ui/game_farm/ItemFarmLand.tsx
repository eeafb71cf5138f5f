import { component } from '#views'
import { FarmBone } from '../../../src/modules/game_farm/farmBones'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { ItemBoneBase } from '../basic_component/ItemBoneBase'
import { wiggle } from '../theme/motion'
import { Caption, Count } from '../theme/texts'
import { wild } from './art'
import { ButtonFarmHarvest } from './ButtonFarmHarvest'
import { ButtonFarmSoil } from './ButtonFarmSoil'
import { ButtonFarmTool } from './ButtonFarmTool'

export const LAND_HEIGHT = 268

const planted = { state: ['growing', 'ripe'] }

/** One land: closed, to lease, empty, or with its crop. */
export const ItemFarmLand = component(
  {
    width: 290,
    height: LAND_HEIGHT,
    passThrough: true,
    controllers: {
      state: ['locked', 'to lease', 'empty', 'growing', 'ripe'],
      button: ['plain', 'menu'],
      countdown: ['to the harvest', "to the lease's end"],
      isspeedup: ['none', 'video', 'share'],
      is_remove_bone: ['plain', 'rooted out'],
    },
    transitions: {
      ripe: { auto: -1, page: ['state', 'ripe'], steps: wiggle({ child: 'loader_crop', at: 1600 }) },
    },
    sample: [
      {},
      { pages: { state: 'ripe', button: 'menu' } },
      { pages: { state: 'growing', countdown: "to the lease's end" } },
    ],
  },
  <>
    <ButtonFarmSoil name="btn_land" center="x" top={50} />
    <image touchable={false} center="x" top={50} src={wild()} show={{ state: ['locked', 'to lease'] }} />
    <column touchable={false} center="x" top={82} align="center" show={{ state: 'locked' }}>
      <image src={icon('locked', 72)} />
      <row gap={2}>
        <image src={icon('trophy', 34)} />
        <Count name="txt_score" width={80} size={30} sample="1500" />
      </row>
    </column>
    <column touchable={false} center="x" top={82} align="center" show={{ state: 'to lease' }}>
      <image src={icon('placard', 76)} />
      <Caption text={['可租用', 'For lease']} size={26} />
    </column>
    <column touchable={false} center="x" top={82} align="center" show={{ state: 'empty' }}>
      <image src={mark('plus', 70)} />
      <Caption text={['点击种植', 'Tap to plant']} size={26} />
    </column>
    <ItemBoneBase
      data={String(FarmBone.seedling)}
      center="x"
      top={80}
      show={{ state: 'growing', is_remove_bone: 'plain' }}
    />
    <loader
      name="loader_crop"
      center="x"
      top={66}
      width={140}
      height={140}
      touchable={false}
      show={{ state: 'ripe' }}
      sample={icon('ear-of-corn', 140)}
    />
    <ItemBoneBase name="item_remove_bone" center="x" top={80} show={{ is_remove_bone: 'rooted out' }} />
    <stack touchable={false} center="x" top={216} width={170} height={44} show={planted}>
      <image fill src={capsule()} />
      <Caption name="txt_time" width={150} size={22} sample={['23小时59分', '23h59m']} />
    </stack>
    <loader
      name="loader_kind"
      left={30}
      top={206}
      width={60}
      height={60}
      touchable={false}
      show={{ state: 'growing', countdown: 'to the harvest' }}
      sample={icon('ear-of-corn', 60)}
    />
    <image
      src={icon('placard', 60)}
      left={30}
      top={206}
      touchable={false}
      show={{ countdown: "to the lease's end" }}
    />
    <ButtonFarmHarvest name="btn_reward" center="x" top={0} show={{ state: 'ripe' }} />
    <ButtonFarmTool
      name="btn_free"
      right={0}
      top={22}
      icon={icon('high-voltage', 52)}
      show={{ isspeedup: ['video', 'share'], button: 'plain' }}
    />
    {/* On both sides of the crop. */}
    <column live left={2} top={52} height={156} justify="end" gap={4}>
      <ButtonFarmTool name="btn_speedup" icon={icon('high-voltage', 52)} show={{ button: 'menu' }} />
      <ButtonFarmTool name="btn_renew" forMoney icon={icon('placard', 52)} show={{ button: 'menu' }} />
    </column>
    <ButtonFarmTool name="btn_remove" right={2} top={132} icon={icon('axe', 52)} show={{ button: 'menu' }} />
  </>,
)
