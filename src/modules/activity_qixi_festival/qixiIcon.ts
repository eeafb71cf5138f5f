/** On the button that drifts over the home page. */
export const QIXI_ICON = '__dynamics/qixi.png'
