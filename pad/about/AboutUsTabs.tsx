import { TabsBelowBar } from './TabsBelowBar';

/** The pages about the company; the top bar has their titles, see `AboutUsMainTopTabs`. */
export default function AboutUsTabs() {
  return <TabsBelowBar tabBarShown={false} lazy />;
}
