import { DetailPage } from '@/pad/shell/DetailPage';
import { ThemePage } from '@/shared/themes/ThemePage';

const Theme = () => (
  <DetailPage>
    <ThemePage />
  </DetailPage>
);

export default Theme;
