import type { GuidePictureName } from '#/assets/guides';
import type { GuideProps } from '#/components/Guide';
import type { TextKey, TextOptions } from '#/core/i18n';
import type { DeviceModel } from '../catalog';

// What guides are made of, and shorthands for writing them. `GuidePageView` renders the result.

export type Text = {
  kind: 'text';
  /** Below the page's key prefix. */
  message?: string;
  /** A whole key, instead of `message`. */
  textKey?: TextKey;
  /** Instead of the model's name. */
  i18nOptions?: TextOptions;
  number?: number | string;
  center?: boolean;
  bold?: boolean;
  warning?: boolean;
  /** In the negative colour, with a margin above. */
  urgent?: boolean;
  link?: string;
  /** Replaces `link` for users whose language is Swedish. */
  swedishLink?: string;
};
export type Picture = {
  kind: 'picture';
  /** A guide's own picture, or the catalog's picture of a model. */
  source: GuidePictureName | { model: DeviceModel };
  maxHeight?: number;
  caption?: TextKey;
  captionPosition?: 'top';
};
export type Element =
  | Text
  | Picture
  | { kind: 'section'; children: (Text | Picture)[] }
  | { kind: 'row'; children: Picture[]; align?: 'center' | 'bottom' }
  | { kind: 'heading'; center?: boolean }
  | { kind: 'button'; label: TextKey; link?: string }
  | { kind: 'gap'; small?: boolean };

/** A page's own settings win over the screen's. */
export type GuidePage = Omit<GuideProps, 'children' | 'displayDevice'> & {
  elements: Element[];
  /** A second layout under the first, with the texts of another model or page. */
  below?: GuidePage;
  /** A statement that the user must tick before going on with the pairing. */
  confirmationMessageI18nKey?: TextKey;
  withoutSkip?: boolean;
};

type Options<Of> = Omit<Partial<Of>, 'kind'>;
type Page = Partial<GuidePage> & Pick<GuidePage, 'elements'>;

/** The pages of one model's texts, numbered by position unless they say otherwise. */
export const guide = (device: DeviceModel, ...pages: Page[]): GuidePage[] =>
  pages.map((own, index) => ({ device, page: index, ...own }));
export const page = (elements: (Element | Element[])[], options?: Partial<GuidePage>): Page => ({
  elements: elements.flat(),
  ...options,
});
/** For a one-page guide whose text keys have no page part. */
export const unnumbered = { page: undefined };
export const mounting = { title: 'mountingSectionTitle' };

export const text = (message: string, options?: Options<Text>): Text => ({ kind: 'text', message, ...options });
export const centred = (message: string, options?: Options<Text>) => text(message, { center: true, ...options });
export const bold = (message: string) => text(message, { bold: true });
export const warning = centred('warning', { warning: true });

/** The texts "li<first>" to "li<last>". Their badges count from `number`. */
export const steps = (first: number, last = first, number = first) =>
  Array.from({ length: last - first + 1 }, (_, index) => text(`li${first + index}`, { number: number + index }));

export const picture = (source: Picture['source'], options?: Options<Picture>): Picture => ({
  kind: 'picture',
  source,
  ...options,
});
/** Texts at the left, pictures at the right. */
export const section = (...children: (Text | Text[] | Picture)[]): Element => ({
  kind: 'section',
  children: children.flat(),
});
export const row = (children: Picture[], align?: 'center' | 'bottom'): Element => ({ kind: 'row', children, align });

export const textPage = page([centred('description')]);
export const picturePage = (source: GuidePictureName, ...more: Element[]) =>
  page([picture(source), centred('description'), ...more]);
