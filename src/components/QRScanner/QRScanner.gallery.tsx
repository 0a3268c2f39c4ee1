import { useRef, useState } from 'react';
import { View } from 'react-native';
import picture from '#/assets/devices/smart-cable.png';
import type { Samples } from '#/components/gallery';
import {
  Description,
  DescriptionContainer,
  DescriptionImage,
  DescriptionTextContainer,
  Header,
  LinkText,
  Placeholder,
  QRScanner,
  type QRScannerRef,
} from '#/components/QRScanner';

const Scanning = () => {
  const camera = useRef<QRScannerRef>(null);
  const [codes, setCodes] = useState<string[]>([]);
  return (
    <>
      <View style={{ height: 300 }}>
        <QRScanner
          ref={camera}
          barCodeTypes={['qr', 'datamatrix']}
          onBarCodeRead={({ data }) => {
            setCodes((before) => [...before, data]);
            camera.current?.pausePreview();
          }}
        />
      </View>
      <DescriptionContainer>
        <DescriptionTextContainer>
          <Header>Scan the code on the device</Header>
          <Description>{`Seen: ${codes.join(', ')}`}</Description>
        </DescriptionTextContainer>
        <DescriptionImage source={picture} />
      </DescriptionContainer>
      <LinkText onPress={() => camera.current?.resumePreview()}>Scan another one</LinkText>
    </>
  );
};

export const samples: Samples = {
  scanning: Scanning,
  'no permission': () => (
    <View style={{ height: 120 }}>
      <Placeholder message="screens.installation.scanQR.permissionUnauthorized" />
    </View>
  ),
};
