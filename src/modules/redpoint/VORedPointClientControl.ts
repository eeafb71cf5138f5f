import { Dispatcher } from '@/engine/Dispatcher'
import { type Changes, onChanges } from '@/modules/home/changes'
import { single } from '@/utils/single'

const never = (): boolean => false

/** Red points that the client works out itself, whenever somebody asks. */
export class VORedPointClientControl extends Dispatcher<'SETTING_NEWS'> {
  static readonly getInstance = single(() => new VORedPointClientControl())

  private readonly settingNews: (() => boolean)[] = []

  /** These have nothing to tell. */
  readonly getRedPointDataLianhualu = never
  readonly getRedPointDataMingjianglu = never
  readonly getRedPointDataBeibao = never
  readonly getRedPointDataMajorTask = never
  readonly getRedPointDataDailyTask = never
  readonly getRedPointDataBattleArray = never
  readonly getRedPointDataQuanminkuanghuan = never
  readonly getRedPointDataVipGift = never
  readonly getRedPointDataMainActivityBtn_Group_1 = never
  readonly getRedPointDataMainActivityBtn_Group_2 = never
  readonly getRedPointDataSongZhenJi = never
  readonly getRedPointDataTowerInsitute = never
  readonly getRedPointDataPub = never
  readonly getRedPointDataArmy = never
  readonly getRedPointDataTianming = never
  readonly getRedPointDataDailyChargeGift = never
  readonly getRedPointDataMySteriousMerchange = never
  readonly getRedPointDataEveryDayMySteriousMerchange = never
  readonly getRedPointDataHeroMarket = never

  /** Each part of the settings that can have news puts its question here: unread mail, a new version, answers. */
  addSettingNews(hasNews: () => boolean, changes?: Changes): void {
    this.settingNews.push(hasNews)
    onChanges(changes, () => this.event('SETTING_NEWS'))
  }

  getRedPointSettingMain(): boolean {
    return this.settingNews.some(hasNews => hasNews())
  }

  getRedPointDataTaskButton(): boolean {
    return this.getRedPointDataMajorTask() || this.getRedPointDataDailyTask()
  }
}
