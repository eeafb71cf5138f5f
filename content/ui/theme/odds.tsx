import { type Children, type ComponentSource, component } from '#views'
import { qualityMark } from '../../art/marks'
import { Card } from './Panel'
import { allQualities, byQuality } from './pages'
import { Body } from './texts'

/** One line of an odds page: the quality's colour, or a picture in it, then what it says. */
export const oddsLine = (picture?: Children): ComponentSource =>
  component(
    {
      width: 500,
      height: 68,
      controllers: { quality: allQualities },
      sample: [
        { pages: { quality: 'orange' }, txt_info: ['橙色品质', 'Orange quality'], txt_rate: '2.5%' },
        { pages: { quality: 'blue' }, txt_info: ['蓝色品质', 'Blue quality'], txt_rate: '42%' },
      ],
    },
    <Card row fill gap={14} padding={[6, 20, 12, 18]}>
      {picture ?? (
        <image
          src={qualityMark('none', 40)}
          on={byQuality(allQualities, 'quality', one => qualityMark(one, 40))}
        />
      )}
      <Body name="txt_info" grow={1} height={46} />
      <Body name="txt_rate" sample="30%" align="right" width={110} height={46} />
    </Card>,
  )
