/**
 * What whoever packs the app decides. The bridge runs before the game's configuration is loaded, so these stand here;
 * the page global `__bridgeSettings` replaces any of them. Addresses may be relative to the page.
 */
export const bridgeSettings = {
  webService: './',
  testWebService: './',
  /** Channel 1 logs in at an address of its own. */
  weChatLogin: 'gmsys/weblogic/webc/weixinlogin.php',
  sharePictures: 'resource/share/',
  /** Shown when the Android shell is too old. */
  updatePage: 'update.html',
  /** Where the newest app can be downloaded. The update page links there; the build writes it, so set it here. */
  apkURL: '',
  apkDYURL: '',
  apkTapTapURL: '',
  apkDYWXURL: '',

  androidVersionCode: 2,
  androidBaseVersionCode: 42,
  androidDyVersionCode: 35,
  androidTapTapVersionCode: 19,
  androidDyWxVersionCode: 19,
  androidVaZavuzorVersionCode: 1,
  iosVersionCode: 50,
  /** 1 sends the shell to the test web service. */
  androiduUpVersion: 0,
  iosUpVersion: 0,
  /** From this version on, the iOS shell uses the test web service. */
  iosUpName: '5.0.7',

  /** For trying a shell by itself: the game doesn't start, and `__pay` goes to the shell's "testString". */
  isHostTest: false,
}

export type BridgeSettings = typeof bridgeSettings
