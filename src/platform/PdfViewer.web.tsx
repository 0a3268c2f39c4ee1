import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PdfViewerProps } from './PdfViewer';
import { runtime } from './runtime.web';

type PdfJs = typeof import('pdfjs-dist');

// scripts/pageFiles.js copies the library and the bundled documents to these URLs. Metro cannot bundle the library.
const importUrl = new Function('url', 'return import(url)') as (url: string) => Promise<PdfJs>;
const urlOf = (uri: string) => uri.replace('bundle-assets://', `/bundle-assets/${runtime.edition}/`);

/** Appends a canvas per page. */
async function renderPages(uri: string, container: HTMLElement, signal: AbortSignal) {
  const pdfjs = await importUrl('/pdfjs/pdf.min.mjs');
  pdfjs.GlobalWorkerOptions.workerSrc = '/pdfjs/pdf.worker.min.mjs';
  const loading = pdfjs.getDocument({ url: urlOf(uri), isEvalSupported: false });
  try {
    const pdf = await loading.promise;
    for (let number = 1; number <= pdf.numPages; number += 1) {
      const page = await pdf.getPage(number);
      const scale = (container.clientWidth * devicePixelRatio) / page.getViewport({ scale: 1 }).width;
      const viewport = page.getViewport({ scale });
      const canvas = Object.assign(document.createElement('canvas'), {
        width: viewport.width,
        height: viewport.height,
      });
      await page.render({ canvasContext: canvas.getContext('2d')!, viewport }).promise;
      const { items } = await page.getTextContent();
      canvas.role = 'img';
      canvas.ariaLabel = items.flatMap((item) => ('str' in item && item.str.trim()) || []).join(' ');
      canvas.style.width = '100%';
      if (signal.aborted) return;
      container.append(canvas);
    }
  } finally {
    loading.destroy();
  }
}

export function PdfViewer({ uri, onError }: PdfViewerProps) {
  const pages = useRef<View>(null);
  const fail = useEffectEvent(onError);
  useEffect(() => {
    const container = pages.current as unknown as HTMLElement;
    const controller = new AbortController();
    renderPages(uri, container, controller.signal).catch(() => !controller.signal.aborted && fail());
    return () => {
      controller.abort();
      container.replaceChildren();
    };
  }, [uri]);
  return (
    <ScrollView style={styles.viewer}>
      <View ref={pages} style={styles.pages} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ viewer: { flex: 1, backgroundColor: '#eee' }, pages: { gap: 10 } });
