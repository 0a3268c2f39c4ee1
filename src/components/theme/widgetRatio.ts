import { Metrics } from './metrics';

const smallWidget = (Metrics.screenWidth - 3 * Metrics.baseMargin) / 2;

/** Scale of dashboard widgets: smaller on phones where two columns get narrow. */
export const widgetRatio = smallWidget < 150 ? 0.8 : 1;
