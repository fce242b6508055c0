import { openRoute } from '@/core/navigation';
import { Cart } from '@/shared/cart/Cart';

const ShopCar = () => <Cart openProduct={(id) => openRoute('Product', { id })} />;

export default ShopCar;
