import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';

export type PdfViewerProps = {
  /** "bundle-assets://" and the path of a file packed with the app. */
  uri: string;
  onError: () => void;
};

const fitWidth = 0;

/** Fills its parent with all pages of a document, fitted to the width and scrolling vertically. */
export const PdfViewer = ({ uri, onError }: PdfViewerProps) => (
  <Pdf source={{ uri }} fitPolicy={fitWidth} trustAllCerts={false} onError={onError} style={styles.viewer} />
);

const styles = StyleSheet.create({ viewer: { flex: 1 } });
