import './Mingrentang';
import './MingRenTangZhuLiView';
