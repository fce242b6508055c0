import { openProduct } from '@/pad/shell/openPages';
import { Cart } from '@/shared/cart/Cart';

const ShopCar = () => <Cart openProduct={(id) => openProduct({ id })} />;

export default ShopCar;
