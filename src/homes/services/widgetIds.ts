/** Widgets of the dashboard that stand for a whole service. */
export const AMS_SERVICE_WIDGET_ID = 'AMS_SERVICE_WIDGET_ID';
export const EZVIZ_SERVICE_WIDGET_ID = 'ezviz-service';
