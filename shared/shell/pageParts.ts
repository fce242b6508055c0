// What many pages are made of. The tables of pages load it, so that it comes at once, in the quiet
// after the start. Otherwise a browser would fetch each part with the first page that needs it, in
// dozens of small files.
import '@/core/device/player/hooks';
import '@/core/kit/announcer';
import '@/core/kit/Artwork';
import '@/core/kit/Card';
import '@/core/kit/form/buttons';
import '@/core/kit/form/Field';
import '@/core/kit/form/FormPage';
import '@/core/kit/IconButton';
import '@/core/kit/LoginPrompt';
import '@/core/kit/page/ListPage';
import '@/core/kit/page/Page';
import '@/core/kit/Popup';
import '@/core/kit/Rows';
import '@/core/kit/Section';
import '@/shared/account/texts';
import '@/shared/albums/albumTitle';
import '@/shared/albums/requests';
import '@/shared/favorites/useFavorite';
import '@/shared/membership/playForMembers';
import '@/shared/membership/records';
import '@/shared/membership/useMemberRecord';
import '@/shared/messages/MessageBoard';
import '@/shared/messages/useMessageBoard';
import '@/shared/payments/money';
import '@/shared/playback/records';
import '@/shared/sharing/share';
