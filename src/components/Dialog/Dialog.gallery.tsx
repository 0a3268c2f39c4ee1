import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Alert } from '#/components/Alert';
import { Button } from '#/components/Button';
import { Dialog } from '#/components/Dialog';
import { DialogButtons } from '#/components/DialogButtons';
import type { Samples } from '#/components/gallery';
import { InfoSection } from '#/components/InfoSection';
import { PasswordInputDialog } from '#/components/PasswordInputDialog';
import { ProgressModal, type ProgressModalProps } from '#/components/ProgressModal';
import { SectionInfo } from '#/components/SectionInfo';
import { Typography } from '#/components/Typography';
import { showAlert } from '#/core/store/alert';
import { DeviceModel } from '#/Devices/catalog';

type OpenedProps = { children: (dialog: { visible: boolean; close: () => void }) => ReactElement };
const Opened = ({ children }: OpenedProps) => {
  const [visible, setVisible] = useState(false);
  return (
    <View>
      <Button mode="outlined" onPress={() => setVisible(true)}>
        Open
      </Button>
      {children({ visible, close: () => setVisible(false) })}
    </View>
  );
};

const Question = ({ lines, dismissable }: { lines: number; dismissable?: boolean }) => (
  <Opened>
    {({ visible, close }) => (
      <Dialog
        visible={visible}
        dismissable={dismissable}
        onDismiss={close}
        title="Delete the group"
        actions={
          <DialogButtons onCancel={close} onPress={close}>
            Delete
          </DialogButtons>
        }
      >
        <Typography colorVariant="secondaryText">{'Its scenes are deleted, too. '.repeat(lines)}</Typography>
      </Dialog>
    )}
  </Opened>
);

const Password = () => {
  const [given, setGiven] = useState<string>();
  return (
    <Opened>
      {({ visible, close }) => (
        <>
          <PasswordInputDialog
            visible={visible}
            onDismiss={close}
            onSubmit={(password) => {
              setGiven(password);
              close();
            }}
          >
            <Typography>The video is encrypted.</Typography>
          </PasswordInputDialog>
          {given !== undefined && <Typography verbatim>{`${given.length} characters`}</Typography>}
        </>
      )}
    </Opened>
  );
};

const Unlock = () => {
  const dispatch = useDispatch();
  const [opened, setOpened] = useState(0);
  const ask = () =>
    dispatch(
      showAlert({ modelId: DeviceModel.ID_LOCK, name: 'Front door', onUnlockPress: () => setOpened(opened + 1) }),
    );
  return (
    <View>
      <Button mode="outlined" onPress={ask}>
        Unlock
      </Button>
      <Typography>{`Unlocked ${opened} times`}</Typography>
      <Alert />
    </View>
  );
};

const Progress = (props: ProgressModalProps) => (
  <View style={{ height: 320, overflow: 'hidden' }}>
    <ProgressModal
      visible
      title="Initialization in progress"
      statusText="Initializing"
      description="This takes a few minutes. Leave the device where it is."
      {...props}
    />
  </View>
);

export const samples: Samples = {
  question: () => <Question lines={1} />,
  'longer than the screen': () => <Question lines={200} />,
  'a tap beside it does nothing': () => <Question lines={1} dismissable={false} />,
  password: Password,
  'before a door is unlocked': Unlock,
  explanation: () => (
    <SectionInfo title="Gateway details">
      <InfoSection description="Shows how the gateway is connected." />
      <InfoSection icon="gateway" title="Ethernet" description="Connected by cable." />
      <InfoSection icon="lock" title="Haustürschloss im Eingangsbereich" description="Fernbedient." />
      <InfoSection noDivider title="Mobile network" description={'Takes over when the others fail. '.repeat(20)} />
    </SectionInfo>
  ),
  progress: () => <Progress progressPercentage={45} />,
  'progress unknown': () => <Progress />,
};
