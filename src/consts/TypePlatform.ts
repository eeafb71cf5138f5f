/** Account systems of the server, kinds of client and their systems. */
export class TypePlatform {
  static readonly ONLINE_SDKTYPE_INNER = 0
  static readonly ONLINE_SDKTYPE_FORMAL = 1
  static readonly ONLINE_SDKTYPE_WEIXINGAME = 2
  static readonly ONLINE_SDKTYPE_WEIXINGAMETEST = 3
  static readonly ONLINE_SDKTYPE_VARNOK = 4
  static readonly ONLINE_SDKTYPE_TOUTIAO = 5
  static readonly ONLINE_SDKTYPE_SORBE = 6
  static readonly ONLINE_SDKTYPE_WEIXIN = 7
  static readonly ONLINE_SDKTYPE_FACEBOOKGAME = 8
  static readonly ONLINE_SDKTYPE_QQGAME = 9
  static readonly ONLINE_SDKTYPE_ORVGGAME = 10
  static readonly ONLINE_SDKTYPE_KTGAME = 11
  static readonly CLIENT_TYPE_H5 = 1
  static readonly CLIENT_TYPE_MOBILECLIENT = 2
  static readonly CLIENT_SYSTEM_ANDROID = 1
  static readonly CLIENT_SYSTEM_IOS = 2
  static readonly CLIENT_SYSTEM_WINDOWS = 3
}
