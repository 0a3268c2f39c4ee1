import { Children, cloneElement, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseSpacer } from '#/components/Spacer';
import { Metrics } from '#/components/theme/metrics';
import { type TextKey, useTexts } from '#/core/i18n';
import { type DeviceModel, deviceCatalog, schemas } from '#/Devices/catalog';
import {
  fitPicture,
  GUIDE_WIDTH,
  Heading,
  Image,
  isKind,
  LinkButton,
  ListItem,
  Row,
  Section,
  type TextSource,
} from './parts';

export type GuideProps = {
  /** The model whose texts are shown. */
  device: DeviceModel;
  /** The model whose name is shown; usually a variant of `device`. */
  displayDevice?: DeviceModel;
  /** Which of the device's guides. */
  guideI18nKey?: 'pairingInstruction' | 'installationGuide' | 'instruction';
  /** Zero-based. */
  page?: number;
  /** Key of an alternative subheading, shown in capitals. */
  title?: string;
  showHeading?: boolean;
  showSubHeading?: boolean;
  children?: ReactNode;
};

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
    // Children that do not use these props, such as spacers, ignore them.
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
      {Children.map(children, (child, index) => {
        const placed = place(child);
        return (
          placed && (
            <Fragment>
              {placed}
              {index < listed && <BaseSpacer />}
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
Guide.Row = Row;
Guide.LinkButton = LinkButton;

const styles = StyleSheet.create({ headings: { marginBottom: Metrics.largeMargin } });
