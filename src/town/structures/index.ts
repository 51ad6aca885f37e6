import './StructureUpLv';
