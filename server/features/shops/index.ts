import './daily';
import './transport';
