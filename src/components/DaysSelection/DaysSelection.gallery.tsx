import { useState } from 'react';
import { DaysSelection, type DaysSelectionProps } from '#/components/DaysSelection';
import type { Samples } from '#/components/gallery';

function Days({ selectedDays = [0, 4], ...rest }: Partial<DaysSelectionProps>) {
  const [days, setDays] = useState(selectedDays);
  return <DaysSelection {...rest} selectedDays={days} onChange={setDays} />;
}

export const samples: Samples = {
  rest: () => <Days />,
  'one day': () => <Days multiselect={false} selectedDays={[2]} />,
  'read-only': () => <Days editable={false} />,
};
