import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Heading, Note } from '../theme/texts'

const live = { is_show_att: 'live value shown' }

/** One scene buff, with its live value if it has one. */
export const ItemGameBattleSceneBuff = component(
  {
    width: 520,
    height: 136,
    controllers: { is_show_att: ['no live value', 'live value shown'] },
    sample: { pages: live },
  },
  <row padding={[8, 16, 14, 16]} gap={14}>
    <image fill src={card()} />
    <loader name="loader_icon" width={80} height={80} sample={icon('sparkles', 80)} />
    <column grow={1} align="stretch">
      <row>
        <Heading name="txt_name" sample={['能量涌动', 'Energy surge']} grow={1} height={40} />
        <Note
          name="txt_attribute_word"
          sample="txt_scene_buff_attribute_word"
          align="right"
          width={110}
          height={40}
          show={live}
        />
        <Heading
          name="txt_attribute"
          sample="18%"
          size={24}
          color={theme.tints.green[2]}
          width={64}
          height={40}
          show={live}
        />
      </row>
      <Note
        name="txt_info"
        sample={[
          '双方获得的能量越多，伤害越高。',
          'The more energy both players gain, the harder heroes hit.',
        ]}
        height={66}
      />
    </column>
  </row>,
)
