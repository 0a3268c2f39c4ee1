import { View } from 'react-native';
import picture from '#/assets/devices/smart-cable.png';
import { Guide } from '#/components/Guide';
import type { Samples } from '#/components/gallery';
import { DeviceModel } from '#/Devices/catalog';

const device = DeviceModel.SMRZB143_SMART_CABLE_DEVELCO;

export const samples: Samples = {
  'first page': () => (
    <View>
      <Guide device={device} guideI18nKey="installationGuide" page={0}>
        <Guide.Image source={picture} caption="The front" />
        <Guide.ListItem message="li1" warning />
        <Guide.ListItem message="li2" number={1} />
        <Guide.ListItem message="li3" number="a" bold />
      </Guide>
    </View>
  ),
  'titled page': () => (
    <View>
      <Guide device={device} guideI18nKey="installationGuide" page={1} title="mountingSectionTitle">
        <Guide.Section>
          <Guide.ListItem message="li5" number={5} />
          <Guide.ListItem message="li6" number={6} />
          <Guide.Image source={picture} />
        </Guide.Section>
        <Guide.ListItem message="li7" number={7} />
        <Guide.ListItem center>Without a key of its own</Guide.ListItem>
      </Guide>
    </View>
  ),
};
