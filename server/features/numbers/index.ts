import './jerseys';
import './legendChain';
import './refining';
