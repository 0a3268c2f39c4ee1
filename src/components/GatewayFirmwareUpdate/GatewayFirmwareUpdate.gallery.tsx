import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '#/components/Button';
import { firmwareUpdateSteps, GatewayFirmwareUpdate } from '#/components/GatewayFirmwareUpdate';
import type { Samples } from '#/components/gallery';

const reports = [undefined, 35, 0, 80, 80];

/** Each press simulates the gateway's next status report. */
const Updating = () => {
  const [step, setStep] = useState(0);
  const next = () => setStep((before) => (before + 1) % reports.length);
  return (
    <>
      <Button onPress={next}>{`Next report: ${firmwareUpdateSteps[(step + 1) % reports.length]}`}</Button>
      <View style={{ height: 320 }}>
        <GatewayFirmwareUpdate visible status={firmwareUpdateSteps[step]} progressPercentage={reports[step]} />
      </View>
    </>
  );
};

export const samples: Samples = { updating: Updating };
