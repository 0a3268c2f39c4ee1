import { Metrics } from './metrics';

const smallWidget = (Metrics.screenWidth - 3 * Metrics.baseMargin) / 2;

/** Dashboard widgets are drawn smaller where two beside each other get narrow. */
export const widgetRatio = smallWidget < 150 ? 0.8 : 1;
