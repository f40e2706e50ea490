namespace Game.Guide;

// TODO: tutorial
public sealed class GuideDataRoot : UnitSimpleData<GuideConfigRoot>;
