import { listBy, rowBy } from '@/modules/utils/shapes'
import {
  ActivityLuckyTroupeRoundTableData,
  ActivityLuckyTroupeSpecialPrizeTableData,
  ActivityLuckyTroupeStagePrizeTableData,
  ActivityLuckyTroupeTableData,
} from '@/staticdata/activityLayers'

export class ActivityLuckyTroupeTableDataUtils {
  static readonly getTableData = rowBy(ActivityLuckyTroupeTableData, 'activityid')
}

export class ActivityLuckyTroupeRoundTableDataUtils {
  static readonly getTableData = rowBy(ActivityLuckyTroupeRoundTableData, 'roundGroup', 'indexID')
}

export class ActivityLuckyTroupeStagePrizeTableDataUtil {
  static readonly getStagePrizeByActivityID = listBy(ActivityLuckyTroupeStagePrizeTableData, 'activityid')
}

export class ActivityLuckyTroupeSpecialPrizeTableDataUtils {
  static readonly getTableData = rowBy(ActivityLuckyTroupeSpecialPrizeTableData, 'id')
  static readonly getWishDataList = listBy(ActivityLuckyTroupeSpecialPrizeTableData, 'activityid')
}
