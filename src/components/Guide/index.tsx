import { Children, type ComponentType, cloneElement, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseSpacer } from '#/components/Spacer';
import { Metrics } from '#/components/theme/metrics';
import { type TextKey, useTexts } from '#/core/i18n';
import { type DeviceModel, deviceCatalog, schemas } from '#/Devices/catalog';
import { fitPicture, GUIDE_WIDTH, Heading, Image, isKind, ListItem, Section, type TextSource } from './parts';

export type GuideProps = {
  /** Its texts are shown. */
  device: DeviceModel;
  /** Its name is shown; a variant of the same model, as a rule. */
  displayDevice?: DeviceModel;
  /** Which of the device's guides. */
  guideI18nKey?: 'pairingInstruction' | 'installationGuide' | 'instruction';
  /** From 0. */
  page?: number;
  /** Names another subheading, which is written in capitals. */
  title?: string;
  showHeading?: boolean;
  showSubHeading?: boolean;
  children?: ReactNode;
};
/** A page of a guide hands what it is given to its `Guide`, and has its own device and number there. */
export type GuidePage = ComponentType<Partial<GuideProps>> & {
  confirmationMessageI18nKey?: TextKey;
  withoutSkip?: boolean;
};
export type GuidePageMap = Readonly<Record<number, GuidePage>>;

/** Lays out one page of pairing instructions or of an installation guide, and finds its texts. */
export function Guide({
  device,
  displayDevice = device,
  guideI18nKey,
  page,
  title,
  showHeading = false,
  showSubHeading = true,
  children,
}: GuideProps) {
  const t = useTexts();
  const schema = schemas[device];
  if (!schema || (page !== undefined && page < 0)) return null;

  const i18nKey = `devices.${schema.i18nKey}.${guideI18nKey}${page === undefined ? '' : `.page${page}`}`;
  const modelName = deviceCatalog[displayDevice]?.getDisplayName(t) ?? t(`devices.${schema.i18nKey}.displayName`);
  const hasName = showHeading || (!title && !page);
  const listed = Array.isArray(children) ? children.length : 0;

  function place(child: ReactNode) {
    if (isKind('Image', child)) return fitPicture(child, GUIDE_WIDTH);
    if (!isValidElement<TextSource>(child)) return null;
    // Whoever has no use for them, such as a spacer, takes no notice.
    return cloneElement(child, { i18nKey, i18nOptions: child.props.i18nOptions ?? { modelName } });
  }
  return (
    <>
      {(hasName || title) && (
        <View style={styles.headings}>
          {hasName && <Heading center>{modelName}</Heading>}
          {showSubHeading && (
            <Heading h2 center uppercase={Boolean(title)}>
              {t(`screens.${guideI18nKey}.${title ?? 'subtitle'}` as TextKey)}
            </Heading>
          )}
        </View>
      )}
      {Children.map(children, (child, at) => {
        const placed = place(child);
        return (
          placed && (
            <Fragment>
              {placed}
              {at < listed && <BaseSpacer />}
            </Fragment>
          )
        );
      })}
    </>
  );
}
Guide.Heading = Heading;
Guide.Section = Section;
Guide.ListItem = ListItem;
Guide.Image = Image;

const styles = StyleSheet.create({ headings: { marginBottom: Metrics.largeMargin } });
