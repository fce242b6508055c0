import type { ComponentProps } from 'react';
import { Page } from '@/core/kit/page/Page';
import LegalText from './LegalText';

/** A legal document to scroll through. */
export const LegalPage = ({ document }: Pick<ComponentProps<typeof LegalText>, 'document'>) => (
  <Page>
    <LegalText document={document} hasTitle />
  </Page>
);
