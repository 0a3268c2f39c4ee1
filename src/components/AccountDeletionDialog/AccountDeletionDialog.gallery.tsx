import { useState } from 'react';
import { AccountDeletionDialog } from '#/components/AccountDeletionDialog';
import { Button } from '#/components/Button';
import type { Samples } from '#/components/gallery';
import { Typography } from '#/components/Typography';

const Opened = () => {
  const [visible, setVisible] = useState(false);
  const [confirmed, setConfirmed] = useState(false);
  return (
    <>
      <Button onPress={() => setVisible(true)}>Delete the account</Button>
      <Typography colorVariant="secondaryText">{confirmed ? 'Confirmed' : 'Not confirmed'}</Typography>
      <AccountDeletionDialog
        visible={visible}
        currentUsersEmail="owner@example.com"
        onDismiss={() => setVisible(false)}
        onConfirm={() => {
          setVisible(false);
          setConfirmed(true);
        }}
      />
    </>
  );
};

export const samples: Samples = { opened: Opened };
