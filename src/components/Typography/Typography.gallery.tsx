import { FormattedMessage } from '#/components/FormattedMessage';
import type { Samples } from '#/components/gallery';
import { PlaceholderText } from '#/components/PlaceholderText';
import { Typography, type TypographyColorVariant } from '#/components/Typography';

const variants: TypographyColorVariant[] = [
  'primary',
  'secondary',
  'accent',
  'positive',
  'negative',
  'primaryText',
  'secondaryText',
  'hintText',
  'disabledText',
  'auxiliary',
  'auxiliaryLight',
];
const tagged =
  'Plain, <b>bold</b>, <u>underlined</u>, <i>slanted</i>, <primaryBold>brand</primaryBold>, <link>link</link>';

export const samples: Samples = {
  roles: () =>
    variants.map((variant) => (
      <Typography key={variant} colorVariant={variant}>
        {variant}
      </Typography>
    )),
  weights: () =>
    (['300', '400', '500', '600', 'bold'] as const).map((weight) => (
      <Typography key={weight} style={{ fontSize: 20, lineHeight: 25, fontWeight: weight }}>
        {`${weight} Häuser & Brücken`}
      </Typography>
    )),
  tags: () => <Typography>{tagged}</Typography>,
  'tags that open an address': () => <Typography link="https://example.com">{tagged}</Typography>,
  'only data': () => <Typography verbatim>{'Network A<3 of <b>Bob</b>'}</Typography>,
  'from the tables': () => (
    <Typography>
      <FormattedMessage label="cancel" />
    </Typography>
  ),
  'in place of an empty list': () => <PlaceholderText>No wireless networks found</PlaceholderText>,
};
