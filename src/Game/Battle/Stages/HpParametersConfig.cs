using Game.Core;

namespace Game.Battle.Stages;

/// <summary>How a trial of endurance grows.</summary>
// TODO: stages
public sealed class HpParametersConfig : NSConfigObject;
