import type { Samples } from '#/components/gallery';
import { ImageWithFallback } from '#/components/ImageWithFallback';
import { Typography } from '#/components/Typography';

export const samples: Samples = {
  'picture missing': () => (
    <ImageWithFallback
      source={{ uri: '/missing.png' }}
      style={{ width: 80, height: 60 }}
      fallbackComponent={<Typography>No picture</Typography>}
    />
  ),
};
