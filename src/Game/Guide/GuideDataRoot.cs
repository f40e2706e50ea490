using Game.Data;
using Game.Data.Configs;

namespace Game.Guide;

// TODO: tutorial
public sealed class GuideDataRoot : UnitSimpleData<GuideConfigRoot>;
