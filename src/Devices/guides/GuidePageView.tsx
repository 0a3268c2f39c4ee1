/*
 * Turns the data of a guide page into the parts of `Guide`. `render` maps each element to one part
 * and calls itself for the children of sections and rows, passing the language choice down.
 * `GuidePageView` then calls itself for the page `below`, with the same screen props, until a page
 * has none.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { guidePictures } from '#/assets/guides';
import { Guide, type GuideProps } from '#/components/Guide';
import { BaseSpacer, SmallSpacer } from '#/components/Spacer';
import { Colors, Metrics } from '#/components/theme';
import { readable } from '#/components/theme/contrast';
import { type Translate, useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { pictureOf } from '../catalog/pictures';
import type { Element, GuidePage } from './elements';

/** Not a component: `Guide` must see its parts as direct children. */
function render(elements: readonly Element[], t: Translate, swedish: boolean): ReactNode[] {
  // The position serves as the key, which suits lists written as constants. Nested lists start
  // again at 0, since keys need to differ only among siblings.
  return [...elements.entries()].map(([key, element]) => {
    switch (element.kind) {
      case 'text': {
        // Fields that need translating or choosing are taken out, and the rest pass straight
        // through as props. A Swedish user gets `link` where no `swedishLink` is given.
        const { kind, textKey, urgent, link, swedishLink, ...item } = element;
        return (
          <Guide.ListItem
            key={key}
            {...item}
            link={(swedish && swedishLink) || link}
            textStyle={urgent && styles.urgent}
          >
            {textKey && t(textKey)}
          </Guide.ListItem>
        );
      }
      case 'picture': {
        const { kind, source, caption, ...image } = element;
        const file = typeof source === 'string' ? guidePictures[source] : pictureOf(source.model);
        return <Guide.Image key={key} {...image} source={file} caption={caption && t(caption)} />;
      }
      case 'section':
        return <Guide.Section key={key}>{render(element.children, t, swedish)}</Guide.Section>;
      case 'row':
        return (
          <Guide.Row key={key} align={element.align}>
            {render(element.children, t, swedish)}
          </Guide.Row>
        );
      case 'heading':
        return <Guide.Heading key={key} h2 message="heading" center={element.center} />;
      case 'button':
        return <Guide.LinkButton key={key} label={t(element.label)} link={element.link} />;
      default:
        // Only a gap is left here. A new kind of element needs its own case above.
        return element.small ? <SmallSpacer key={key} /> : <BaseSpacer key={key} />;
    }
  });
}

type Props = Pick<GuideProps, 'guideI18nKey' | 'displayDevice' | 'showHeading'> & { page: GuidePage };

/** Renders any page of any guide. */
export function GuidePageView({ page, ...screen }: Props) {
  const t = useTexts();
  const swedish = useAppSelector((root) => root.user.data?.language === 'sv');
  // `confirmationMessageI18nKey` and `withoutSkip` are split off so that they do not reach `Guide`
  // as props.
  const { elements, below, confirmationMessageI18nKey, withoutSkip, ...layout } = page;
  return (
    <>
      <Guide {...screen} {...layout}>
        {render(elements, t, swedish)}
      </Guide>
      {below && <GuidePageView {...screen} page={below} />}
    </>
  );
}

const styles = StyleSheet.create({ urgent: { color: readable(Colors.negative), marginTop: Metrics.baseMargin } });
