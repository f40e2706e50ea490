namespace Game.Battle;

/// <summary>Settings of a trial of endurance.</summary>
public sealed partial class HpParametersConfig : NSConfigObject
{
    /// <summary>Points for each point of damage.</summary>
    [Read] public double x { get; private set; }

    /// <summary>Points for each second.</summary>
    [Read] public double y { get; private set; }

    /// <summary>Health that the hero loses each second.</summary>
    [Read] public double z { get; private set; }

    /// <summary>The run is won with more points than this.</summary>
    [Read] public float targetScore { get; private set; }
}
