import './Coach';
