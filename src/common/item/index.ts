import './ItemDetail';
