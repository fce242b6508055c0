import { CategoryShell } from './CategoryShell';
import { MusicPackages } from './MusicPackages';

export default function WorksMusicPackagesScreen() {
  return (
    <CategoryShell>
      <MusicPackages />
    </CategoryShell>
  );
}
