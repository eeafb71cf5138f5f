import { component } from '#views'
import { theme } from '../../theme'
import { Heading } from '../theme/texts'

/** One entry of the update log; as high as its texts. */
export const ItemUpdateLog = component(
  { width: 520, height: 160 },
  <column live gap={8}>
    <Heading name="txt_title" sample={['3 月 12 日更新', 'Update of March 12']} width={520} height={38} />
    <richtext
      name="txt_content"
      sample={[
        '1. 新英雄「冰霜女巫」登场。<br>2. 合作战斗的奖励提高。<br>3. 修复了一些问题。',
        '1. The new hero "Frost Witch" is here.<br>2. Co-op battles give better rewards.<br>3. Some faults are mended.',
      ]}
      size={22}
      color={theme.colours.inkSoft}
      fit="height"
      lineGap={6}
      width={520}
    />
  </column>,
)
