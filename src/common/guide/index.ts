import './GuideComic';
